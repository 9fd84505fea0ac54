import { model } from '@/app/core/model/model'
import { text, withDefault } from '@/app/core/model/readers'

/** What the customer tells those who deal with an order, as typed at the checkout. */
export class CartNotes extends model({
  merchant: ['merchant', withDefault(text, '')],
  driver: ['driver', withDefault(text, '')],
  /** The place that the courier's is about. Any other begins with what is saved for it. */
  place: ['place', withDefault(text, '')],
}) {}
