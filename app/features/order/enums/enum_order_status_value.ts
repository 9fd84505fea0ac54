import { translate, type TextKey } from '@/app/core/localization/translate'
import { utilGetDynamicTexts } from '@/app/utils/calls/util_settings_messages'
import { EnumOrderStatus } from './enum_order_status'
import { EnumOrderType } from './enum_order_type'

/** A stage that customers tell apart: its names on an errand and on other orders, its letters and their ground. */
interface Stage {
  readonly courierTitle: TextKey
  readonly title: () => string
  readonly textColor: string
  readonly buttonColor: string
}

const confirming: Stage = {
  courierTitle: 'order_status_confirming_order',
  title: () => utilGetDynamicTexts('confirming_title'),
  textColor: '#0066CC',
  buttonColor: '#EBFCFA',
}
const unpaid: Stage = {
  ...confirming,
  title: () => translate('market_order_pending_payment'),
  textColor: '#A0A3BD',
  buttonColor: '#F7F7FC',
}
const preparing: Stage = {
  courierTitle: 'order_status_order_confirmed',
  title: () => utilGetDynamicTexts('preparing_title'),
  textColor: '#12CE8F',
  buttonColor: '#F2FFFB',
}
const pickingUp: Stage = {
  ...preparing,
  title: () => utilGetDynamicTexts('pickup_title'),
  textColor: '#02C1FE',
  buttonColor: '#02C1FE1A',
}
const onTheWay: Stage = {
  courierTitle: 'order_status_in_the_way',
  title: () => utilGetDynamicTexts('ontheway_title'),
  textColor: '#F2FFFB',
  buttonColor: '#00BA88',
}
const completed: Stage = {
  courierTitle: 'order_status_order_completed',
  title: () => utilGetDynamicTexts('completed_title'),
  textColor: '#F2FFFB',
  buttonColor: '#009966',
}
const cancelled: Stage = {
  courierTitle: 'order_status_order_cancelled',
  title: () => utilGetDynamicTexts('cancelled_title'),
  textColor: '#ED2E7E',
  buttonColor: '#FFF3F8',
}

const stages: Record<EnumOrderStatus, Stage> = {
  [EnumOrderStatus.pending]: confirming,
  [EnumOrderStatus.pendingPayment]: unpaid,
  [EnumOrderStatus.accepted]: preparing,
  [EnumOrderStatus.scheduled]: preparing,
  [EnumOrderStatus.rescheduled]: preparing,
  [EnumOrderStatus.notified]: preparing,
  [EnumOrderStatus.notifiedByMerchant]: preparing,
  [EnumOrderStatus.assigned]: preparing,
  [EnumOrderStatus.pickupArrived]: pickingUp,
  [EnumOrderStatus.dispatched]: onTheWay,
  [EnumOrderStatus.cancelled]: cancelled,
  [EnumOrderStatus.cancelledByMerchant]: cancelled,
  [EnumOrderStatus.cancelledByCustomer]: cancelled,
  [EnumOrderStatus.rejected]: cancelled,
  [EnumOrderStatus.returned]: confirming,
  [EnumOrderStatus.delivered]: completed,
}

const courierStages: Partial<typeof stages> = {
  [EnumOrderStatus.pendingPayment]: confirming,
  [EnumOrderStatus.notified]: confirming,
  [EnumOrderStatus.pickupArrived]: preparing,
}

/** How an order's status reads in lists. */
export function getEnumOrderStatusValue(status: EnumOrderStatus, type: EnumOrderType) {
  const isCourier = type === EnumOrderType.courier
  const { courierTitle, title, textColor, buttonColor } = (isCourier && courierStages[status]) || stages[status]
  return { title: isCourier ? translate(courierTitle) : title(), textColor, buttonColor }
}

/** Why an order was cancelled. Customers read their own reason as they gave it. */
export function getYappyCancelledText(status: EnumOrderStatus, reason?: string): string {
  switch (status) {
    case EnumOrderStatus.cancelled:
      return translate('order_cancelled_zuvi')
    case EnumOrderStatus.cancelledByMerchant:
    case EnumOrderStatus.rejected:
      return translate('order_cancelled_merchant')
    case EnumOrderStatus.cancelledByCustomer:
      if (reason !== undefined && reason !== 'cancelled_by_customer') return reason
    // falls through
    default:
      return translate('default_order_cancelled_reason')
  }
}
