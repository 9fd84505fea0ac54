import { translate } from '@/app/core/localization/translate'
import { SharedShareWidget } from '@/app/features/deeplinks/presentation/widgets/shared_share_widget'
import { linkToMerchant } from '@/app/features/deeplinks/utils/deeplink'
import { MerchantDetailsMerchantDeliveryTimes } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_details_merchant_delivery_times'
import { utilGetMerchantTiming } from '@/app/features/marketplace/shared/utils/util_merchant_timing'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { openOutside } from '@/app/utils/navigation/open_outside'
import { shortMoney } from '@/app/utils/text/money'
import { utilDateTimeAmOrPm } from '@/app/utils/time/date_texts'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { MerchantModel } from '../../data/models/merchant_model'
import { MerchantDetailsDiscounts } from './merchant_details_discounts'
import styles from './merchant_details_info.module.css'

/** Who the merchant is, when it delivers and how to reach it. */
export function MerchantDetailsInfo({ merchant, color }: { merchant: MerchantModel; color: string }) {
  const { id, name = '', addressDisplay, merchantStatus, phone, discounts } = merchant
  const leastOrder = merchant.settings?.deliveryMinimumOrderAmount
  return (
    <section className={styles.info}>
      <div className={styles.text}>
        <div className={styles.least}>
          {!!leastOrder && <span>{`${translate('merchant_details_minimun_order')} ${shortMoney(leastOrder)}`}</span>}
        </div>
        <h1>{name}</h1>
        {addressDisplay && <p className={`one ${styles.address}`}>{addressDisplay}</p>}
        {merchantStatus === 1 ? (
          <p className={`one ${styles.delivery}`}>
            <MerchantDetailsMerchantDeliveryTimes
              merchant={merchant}
              prefix={translate('cart_details_delivery_time')}
            />
          </p>
        ) : (
          <p className={styles.hours}>{openingHoursOf(merchant)}</p>
        )}
        <div className={styles.actions}>
          {phone ? <MerchantDetailsMerchantPhone merchant={merchant} /> : <span />}
          <SharedShareWidget
            color={color}
            size={30}
            url={linkToMerchant(id)}
            buildMessage={(link) => translate('merchant_share', { merchant: name, link })}
          />
        </div>
      </div>
      <MerchantDetailsDiscounts discounts={discounts} color={color} />
    </section>
  )
}

function openingHoursOf(merchant: MerchantModel): string {
  const schedule = utilGetMerchantTiming(merchant)
  return schedule ? `${utilDateTimeAmOrPm(schedule.openingDate)} - ${utilDateTimeAmOrPm(schedule.closingDate)}` : ''
}

function MerchantDetailsMerchantPhone({ merchant: { name = '', phone, settings } }: { merchant: MerchantModel }) {
  const call = () => {
    new ZuviAnalytics().logCallRestaurant(name, 'restaurant')
    void openOutside(`tel:${settings?.callingNumber || phone}`)
  }
  return (
    <button className={styles.call} onClick={call}>
      <span>
        <Icon icon={AppIcons.phone} size={16} />
      </span>
      {translate('merchant_contact')}
    </button>
  )
}
