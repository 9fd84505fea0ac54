import { translate } from '@/app/core/localization/translate'
import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { utilgetDateTimeFormated } from '@/app/utils/time/date_texts'
import type { MarketOrderModel } from '../../../data/models/market_order_model'
import { isOrderCancelled } from '../../../enums/enum_order_status'
import { getYappyCancelledText } from '../../../enums/enum_order_status_value'
import { utilOrderPaymentWasProccesed, utilShouldShowYappyWarning } from '../../../utils/util_order_payment'
import { OrderCosts } from '../costs/order_costs'
import { CancelledOrder } from './cancelled_order'
import { IconListItem } from './icon_list_item'
import styles from './market_order_content.module.css'
import { MarketOrderItemList } from './market_order_item_list'
import { MarketOrderMerchantInfo } from './market_order_merchant_info'
import { OrderDiscountApplied } from './order_discount_applied'
import { OrderPaymentMethod } from './order_payment_method'

/** Who sells, what was chosen, where it goes, how it is paid and what it costs. */
export function MarketOrderContent({ order }: { order: MarketOrderModel }) {
  const { createdAt, deliveryAddress, orderDetails, additionalInfo, orderStatus } = order
  const isPaid = utilOrderPaymentWasProccesed(order)
  return (
    <>
      <div className={styles.about}>
        <MarketOrderMerchantInfo order={order} />
        <IconListItem label={translate('payorder_hour_market')} text={utilgetDateTimeFormated(createdAt)} />
        <IconListItem label={translate('payorder_delivery_to')} text={deliveryAddress} />
        <MarketOrderItemList order={order} />
        <OrderPaymentMethod order={order} />
        {UtilApiVersion.isV3(order) && <OrderDiscountApplied discounts={additionalInfo?.discounts} />}
      </div>
      <OrderCosts order={order} />
      {isOrderCancelled(orderStatus) && orderDetails && (
        <CancelledOrder
          reason={
            isPaid ? getYappyCancelledText(orderStatus, orderDetails.cancelledReason) : translate('order_not_paid')
          }
          showWarning={!utilShouldShowYappyWarning(order)}
        />
      )}
    </>
  )
}
