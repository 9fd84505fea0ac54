import { model } from '@/app/core/model/model'
import {
  anything,
  fromDynamicToDouble,
  listOf,
  mapOf,
  memberOf,
  optional,
  text,
  withDefault,
} from '@/app/core/model/readers'
import { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import { EnumOrderPaymentStatus } from '../../enums/enum_order_payment_status'

export class OrderInitialPayment extends model({
  paymentStatus: ['payment_status', optional(memberOf(EnumOrderPaymentStatus))],
}) {}

/** The charge of a tip. Any `error`, even an empty one, says that it failed. */
export class TokenizedPaymentModel extends model({ error: ['error', optional(mapOf(anything))] }) {}

export class TipMetadataModel extends model({
  tokenizedPayment: ['tokenized_payment', optional(TokenizedPaymentModel)],
}) {}

export class OrderDetailsTip extends model({ metadata: ['metadata', optional(TipMetadataModel)] }) {}

/** A payment that came due after the order was placed, and has been made. */
export class PendingPaymentSettle extends model({
  clientPaymentMethod: ['client_payment_method', optional(CardResponseModel)],
  amount: ['amount', fromDynamicToDouble],
  paymentStatus: ['payment_status', optional(text)],
  pendingPaymentId: ['pending_payment_id', optional(text)],
}) {}

export class OrderPayments extends model({
  initialPayment: ['initial_payment', optional(OrderInitialPayment)],
  tip: ['tip', optional(OrderDetailsTip)],
  pendingPaymentsSettled: ['pending_payments_settled', withDefault(listOf(PendingPaymentSettle), [])],
}) {}
