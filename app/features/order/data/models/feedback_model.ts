import { model } from '@/app/core/model/model'
import { fromDynamicToString, integer, listOf, number, text } from '@/app/core/model/readers'

/** What a customer says of one party of an order, and the tip. */
export class FeedbackModel extends model({
  orderId: ['order_id', fromDynamicToString],
  rating: ['rating', integer],
  ratingType: ['rating_type', text],
  /** The tip in dollars, which goes to the courier. */
  amount: ['amount', number],
  tags: ['tags', listOf(text)],
  comment: ['comment', text],
}) {}
