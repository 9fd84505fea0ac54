import { model } from '@/app/core/model/model'
import { number, optional, text } from '@/app/core/model/readers'

/** The customer's balance with the service. */
export class CashResponse extends model({
  amount: ['amount', optional(number)],
  id: ['_id', optional(text)],
  customer: ['customer', optional(text)],
}) {}
