import type { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import { MarketOrderModel } from '../data/models/market_order_model'
import type { OrderModel } from '../data/models/order_model'
import { EnumOrderPaymentStatus } from '../enums/enum_order_payment_status'
import { isOrderCancelled } from '../enums/enum_order_status'
import { isOrderCharged, utilOrderWasCreatedWithYappy } from './util_order_payment'

export interface OrderPayment {
  /** The card may be unknown. */
  readonly by: 'yappy' | 'balance' | { readonly card: CardResponseModel | undefined }
  readonly amount: number | undefined
  /** Still to be paid. */
  readonly isOwed?: boolean
}

/** What each means of payment bore, also later, and what is still to be paid. */
export function paymentsOfOrder(order: OrderModel): readonly OrderPayment[] {
  const { additionalInfo, orderDetails, orderStatus, pendingPayments } = order
  const { creditCardDeduction, yappyDeduction, walletDeduction } = additionalInfo?.paymentDeduction ?? {}
  const { initialPayment, pendingPaymentsSettled: settlements = [] } = orderDetails?.payments ?? {}
  const debt = additionalInfo?.debt
  const isVoided = initialPayment?.paymentStatus === EnumOrderPaymentStatus.voided

  const later = (status: string, generatedBy?: string) =>
    pendingPayments.filter(
      (payment) => payment.status === status && [undefined, payment.generatedBy].includes(generatedBy),
    )
  const settlementsOf = (payments: typeof pendingPayments) =>
    settlements.filter(({ pendingPaymentId }) => payments.some(({ id }) => id === pendingPaymentId))
  const isDebtPending = Boolean(debt) && later('pending', 'order_debt').length > 0
  const isDebtKnown = isDebtPending || later('settled', 'order_debt').length > 0
  const openAdjustments = later('pending', 'order_adjustment')
  const isAdjustmentOpen = openAdjustments.length > 0 && settlementsOf(openAdjustments).length === 0

  const card = { card: orderDetails?.clientPaymentMethod }
  const charged = (amount: number | undefined, isCharged: boolean) => amount && (isCharged ? amount : 0)
  const isFirstCharged = isOrderCharged(order) && !(isVoided && settlements.length === 0)
  const first =
    order instanceof MarketOrderModel && utilOrderWasCreatedWithYappy(order)
      ? ({ by: 'yappy', amount: charged(yappyDeduction, isFirstCharged) } as const)
      : { by: card, amount: charged(creditCardDeduction, isFirstCharged) }
  const settledBy = ({ clientPaymentMethod, amount }: (typeof settlements)[number]) => ({
    by: { card: clientPaymentMethod },
    amount,
  })

  return [
    // What was given back and came due again stands below.
    ...(isVoided && isDebtKnown ? [] : [{ ...first, isOwed: isDebtPending }]),
    ...settlementsOf(later('settled')).map(settledBy),
    ...(isDebtPending && !isVoided
      ? []
      : settlementsOf(later('pending')).map((settlement) => ({ ...settledBy(settlement), isOwed: true }))),
    ...(isAdjustmentOpen ? [{ by: card, amount: debt, isOwed: true }] : []),
    ...(walletDeduction === undefined
      ? []
      : [{ by: 'balance', amount: charged(walletDeduction, !isOrderCancelled(orderStatus)) } as const]),
  ]
}
