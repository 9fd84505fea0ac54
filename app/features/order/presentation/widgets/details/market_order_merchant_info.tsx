import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { translate } from '@/app/core/localization/translate'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { openOutside } from '@/app/utils/navigation/open_outside'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { MarketOrderModel } from '../../../data/models/market_order_model'
import { isOrderInACompletedState } from '../../../enums/enum_order_status'
import { IconListItem } from './icon_list_item'
import styles from './market_order_merchant_info.module.css'

/** Who sells. As long as the order is under way, a tap calls them. */
export function MarketOrderMerchantInfo({ order }: { order: MarketOrderModel }) {
  const { merchantName: name, orderStatus } = order
  return (
    <div className={styles.merchant}>
      <IconListItem label={translate('merchant')} text={name} />
      {!isOrderInACompletedState(orderStatus) && (
        <button
          className={`filled ${styles.call}`}
          aria-label={translate('call_name', { name })}
          onClick={() => callMerchant(order)}
        >
          <Icon icon={AppIcons.phone} size={21} />
        </button>
      )}
    </div>
  )
}

function callMerchant({ merchant }: MarketOrderModel): void {
  new ZuviAnalytics().logCallRestaurant(merchant?.name ?? '', 'order')
  const number = merchant?.settings?.callingNumber || merchant?.phone || AppEndpoints.supportPhone
  void openOutside(`tel:${number}`)
}
