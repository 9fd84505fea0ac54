import type { ReactNode } from 'react'
import cardGeneric from '@/assets/icons/card_generic.png'
import yappySmall from '@/assets/icons/yappy_small.png'
import zuvi from '@/assets/images/zuvi_logox.png'
import { translate } from '@/app/core/localization/translate'
import type { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import { cardPictures } from '@/app/features/wallet/utils/card_pictures'
import { EnumApisVersion, UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { utilGetDynamicTexts } from '@/app/utils/calls/util_settings_messages'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import { MarketOrderModel } from '../../../data/models/market_order_model'
import type { OrderModel } from '../../../data/models/order_model'
import type { PendingPaymentSettle } from '../../../data/models/order_payments'
import { EnumOrderPaymentStatus } from '../../../enums/enum_order_payment_status'
import { isOrderCancelled } from '../../../enums/enum_order_status'
import { utilOrderPaymentWasProccesed, utilOrderWasCreatedWithYappy } from '../../../utils/util_order_payment'
import { IconListItem } from './icon_list_item'
import styles from './order_payment_method.module.css'

/** What each means of payment bore, also later, and what is still to be paid. */
export function OrderPaymentMethod({ order }: { order: OrderModel }) {
  const { additionalInfo, orderDetails, orderStatus, pendingPayments } = order
  const label = translate('payorder_method')
  if (orderDetails?.isCorporate === 1)
    return <IconListItem label={label} text={translate('payorder_corporate_title')} />

  const { creditCardDeduction, yappyDeduction, walletDeduction } = additionalInfo?.paymentDeduction ?? {}
  const { initialPayment, pendingPaymentsSettled: settlements = [] } = orderDetails?.payments ?? {}
  const card = orderDetails?.clientPaymentMethod
  const debt = additionalInfo?.debt
  const isV3 = UtilApiVersion.versionOf(order) === EnumApisVersion.v3
  const isYappy = order instanceof MarketOrderModel && utilOrderWasCreatedWithYappy(order)
  const isVoided = initialPayment?.paymentStatus === EnumOrderPaymentStatus.voided
  const isCharged = !isOrderCancelled(orderStatus) || (isYappy && utilOrderPaymentWasProccesed(order))

  const of = (generatedBy: string, status: string) =>
    pendingPayments.filter((payment) => payment.generatedBy === generatedBy && payment.status === status)
  const isDebtPending = Boolean(debt) && of('order_debt', 'pending').length > 0
  const isDebtSettled = of('order_debt', 'settled').length > 0
  const settling = (status: string): readonly PendingPaymentSettle[] => {
    const ids = pendingPayments.filter((payment) => payment.status === status).map(({ id }) => id)
    return settlements.filter(
      ({ pendingPaymentId }) => pendingPaymentId !== undefined && ids.includes(pendingPaymentId),
    )
  }
  const adjustments = of('order_adjustment', 'pending')
  const isAdjustmentOpen =
    adjustments.length > 0 &&
    !settlements.some(({ pendingPaymentId }) => adjustments.some(({ id }) => id === pendingPaymentId))

  return (
    <IconListItem label={label}>
      <div className={styles.payments} data-bold={!isV3}>
        {!(isVoided && (isDebtPending || isDebtSettled)) && (
          <Payment
            picture={isYappy ? <img src={yappySmall} alt="" /> : <CardPicture card={card} />}
            name={isYappy ? 'Yappy' : numberOf(card)}
            amount={isYappy ? yappyDeduction : creditCardDeduction}
            isCharged={isCharged && !(isVoided && settlements.length === 0)}
            isOwed={isDebtPending}
          />
        )}
        {settling('settled').map(({ clientPaymentMethod, amount }, index) => (
          <CardPayment key={index} card={clientPaymentMethod} amount={amount} />
        ))}
        {!(isDebtPending && !isVoided) &&
          settling('pending').map(({ clientPaymentMethod, amount }, index) => (
            <CardPayment key={index} card={clientPaymentMethod} amount={amount} isOwed />
          ))}
        {isAdjustmentOpen && <CardPayment card={card} amount={debt} isOwed />}
        {walletDeduction !== undefined && (
          <Payment
            picture={<TintedImage src={zuvi} color="#18428f" width={28} height={22} />}
            name={translate('zuvi_cash')}
            amount={walletDeduction}
            isCharged={!isOrderCancelled(orderStatus)}
          />
        )}
        {isV3 && additionalInfo?.total !== undefined && (
          <p className={styles.sum}>
            <span className="grow">{utilGetDynamicTexts('order_detail_deductions_title')}</span>
            {priceOf(isCharged ? additionalInfo.total : 0)}
          </p>
        )}
      </div>
    </IconListItem>
  )
}

interface PaymentProps {
  picture: ReactNode
  name: string
  amount: number | undefined
  /** Whether the customer bears the amount in the end. */
  isCharged?: boolean
  /** Whether it is still to be paid. */
  isOwed?: boolean
}

function Payment({ picture, name, amount, isCharged = true, isOwed = false }: PaymentProps) {
  return (
    <p className={styles.payment} data-owed={isOwed}>
      {picture}
      <span className="grow one">{name}</span>
      {amount !== undefined && priceOf(isCharged ? amount : 0)}
    </p>
  )
}

function CardPayment({ card, ...payment }: { card: CardResponseModel | undefined; amount?: number; isOwed?: boolean }) {
  return <Payment picture={<CardPicture card={card} />} name={numberOf(card)} amount={undefined} {...payment} />
}

const CardPicture = ({ card }: { card: CardResponseModel | undefined }) => (
  <img src={card ? cardPictures[card.type] : cardGeneric} alt="" />
)

const numberOf = (card: CardResponseModel | undefined): string =>
  card?.encrypted ?? `**** **** **** ${card?.lastNumbers ?? ''}`

const priceOf = (amount: number) => `$${amount.toFixed(2)}`
