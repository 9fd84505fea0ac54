import { record } from '@/app/core/model/value'
import type { FeedbackModel } from '../../data/models/feedback_model'
import type { OrderRatingModel } from '../../data/models/order_rating_model'

export type RatedParty = 'courier' | 'merchant'

interface Opinion {
  /** 0 while there are none. */
  stars: number
  tags: readonly string[]
  comment: string
}

/** What the customer has said so far of one party. */
export class PartyRating extends record<Opinion>() {}

interface Rating {
  /** "ready" is for a first rating, and for one that was given before. */
  step: 'loading' | 'failed' | 'ready' | 'sending' | 'sent'
  /** How the order was rated. */
  feedback?: FeedbackModel
  offered?: Readonly<Record<RatedParty, OrderRatingModel>>
  /** Those that are offered, in cents. */
  tips: readonly number[]
  courier: PartyRating
  merchant: PartyRating
  /** In cents. */
  tip: number
}

export class RatingState extends record<Rating>() {
  /** What can be said of a party that got so many stars. */
  tagsOf(party: RatedParty): readonly string[] {
    return this.offered?.[party].tagsFor(this[party].stars) ?? []
  }

  canSend(parties: readonly RatedParty[]): boolean {
    const isRated = (party: RatedParty) =>
      this[party].stars > 0 && (this[party].tags.length > 0 || this.tagsOf(party).length === 0)
    return parties.every(isRated) && (this.tip === 0 || isTipAllowed(this.tip))
  }
}

/** A tip is at least a dollar and at most fifty. */
export const isTipAllowed = (cents: number) => cents >= 100 && cents <= 5000
