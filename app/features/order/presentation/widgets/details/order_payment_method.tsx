import { translate } from '@/app/core/localization/translate'
import type { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import { cardPictures } from '@/app/features/wallet/utils/card_pictures'
import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { utilGetDynamicTexts } from '@/app/utils/calls/util_settings_messages'
import { shortMoney } from '@/app/utils/text/money'
import cardGeneric from '@/assets/icons/card_generic.png'
import yappySmall from '@/assets/icons/yappy_small.png'
import zuvi from '@/assets/images/zuvi_logox.png'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import type { OrderModel } from '../../../data/models/order_model'
import { paymentsOfOrder, type OrderPayment } from '../../../utils/payments_of_order'
import { isOrderCharged } from '../../../utils/util_order_payment'
import { IconListItem } from './icon_list_item'
import styles from './order_payment_method.module.css'

/** How an order is paid, and what of it is still owed. */
export function OrderPaymentMethod({ order }: { order: OrderModel }) {
  const label = translate('payorder_method')
  if (order.orderDetails?.isCorporate === 1)
    return <IconListItem label={label} text={translate('payorder_corporate_title')} />

  const isV3 = UtilApiVersion.isV3(order)
  const total = order.additionalInfo?.total
  return (
    <IconListItem label={label}>
      <div className={styles.payments} data-bold={!isV3}>
        {paymentsOfOrder(order).map((payment, index) => (
          <Payment key={index} {...payment} />
        ))}
        {isV3 && total !== undefined && (
          <p className={styles.sum}>
            <span className="grow">{utilGetDynamicTexts('order_detail_deductions_title')}</span>
            {shortMoney(isOrderCharged(order) ? total : 0)}
          </p>
        )}
      </div>
    </IconListItem>
  )
}

function Payment({ by, amount, isOwed = false }: OrderPayment) {
  const { picture, name } = looksOf(by)
  return (
    <p className={styles.payment} data-owed={isOwed}>
      {picture}
      <span className="grow one">{name}</span>
      {amount !== undefined && shortMoney(amount)}
    </p>
  )
}

function looksOf(by: OrderPayment['by']) {
  if (by === 'yappy') return { picture: <img src={yappySmall} alt="" />, name: 'Yappy' }
  if (by === 'balance') {
    return {
      picture: <TintedImage src={zuvi} color="#18428f" width={28} height={22} />,
      name: translate('zuvi_cash'),
    }
  }
  const { card } = by
  return { picture: <img src={card ? cardPictures[card.type] : cardGeneric} alt="" />, name: numberOf(card) }
}

const numberOf = (card: CardResponseModel | undefined): string =>
  card?.encrypted ?? `**** **** **** ${card?.lastNumbers ?? ''}`
