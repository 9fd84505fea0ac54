import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { mayHaveHappened } from '@/app/core/error/failures'
import { askUntilThere } from '@/app/utils/calls/ask_until_there'
import { lookUp } from '@/app/utils/calls/look_up'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { centsOf } from '@/app/utils/text/money'
import { FeedbackModel } from '../../data/models/feedback_model'
import { MarketOrderModel } from '../../data/models/market_order_model'
import type { OrderModel } from '../../data/models/order_model'
import { IRatingRepository } from '../../data/repositories/rating_repository'
import { OrderRatedCubit } from './order_rated_cubit'
import { PartyRating, RatingState, type RatedParty } from './rating_state'

const none = new PartyRating({ stars: 0, tags: [], comment: '' })
const nothingSaid = { courier: none, merchant: none, tip: 0 }

/** The orders whose rating went out without an answer. */
const unanswered = new Set<string>()

/** How one delivered order was rated, or is being rated. */
export class RatingCubit extends Cubit<RatingState> {
  constructor(
    private readonly repository: IRatingRepository,
    private readonly orderRated: OrderRatedCubit,
  ) {
    super(new RatingState({ step: 'loading', tips: [], ...nothingSaid }))
  }

  async getDataRatingAndGetFeedback(order: OrderModel): Promise<void> {
    const isNewest = this.newest()
    this.#change({ step: 'loading' })
    const [merchant, courier, tips, feedback] = await Promise.all([
      this.repository.getMarketRaiting(order),
      this.repository.getCourierRaiting(order),
      this.repository.getBaksheesh(order),
      this.repository.getFeedback(order),
    ])
    if (!isNewest()) return
    this.#awaitUnanswered(order)
    if (merchant.failure || courier.failure || tips.failure || feedback.failure) return this.#change({ step: 'failed' })
    this.#change({
      step: 'ready',
      feedback: feedback.value,
      offered: { courier: courier.value, merchant: merchant.value },
      tips: tips.value.map(centsOf),
    })
  }

  /** What can be said depends on the stars, so it is chosen anew. Tips are for good couriers. */
  setStars(party: RatedParty, stars: number): void {
    this.#say(party, { stars, tags: [] })
    if (party === 'courier' && stars < 3) this.setTip(0)
  }

  toggleTag(party: RatedParty, tag: string): void {
    const { tags } = this.state[party]
    this.#say(party, { tags: tags.includes(tag) ? tags.filter((other) => other !== tag) : [...tags, tag] })
  }

  setComment(party: RatedParty, comment: string): void {
    this.#say(party, { comment })
  }

  setTip(cents: number): void {
    this.#change({ tip: cents })
  }

  /** Gives whether the rating has arrived. If one before it had, that is the order's `feedback` now. */
  async sendFeedback(order: OrderModel): Promise<boolean> {
    if (this.state.step !== 'ready') return false
    this.newest() // What still loads is out of date.
    this.#change({ step: 'sending' })
    const feedback = await this.#store(order)
    if (!feedback) {
      this.#change({ step: 'ready' })
      this.#awaitUnanswered(order)
      return false
    }
    this.#change({ step: 'sent', feedback })
    this.orderRated.tell(order.id)
    // Of what was said of both parties, the backend shows one.
    void this.repository.getFeedback(order).then(({ value }) => value && this.#change({ feedback: value }))
    return true
  }

  /** Gives the rating if the backend has taken it. It takes one, so any before it that may be there is looked up first. */
  async #store(order: OrderModel): Promise<FeedbackModel | undefined> {
    if (this.mayHaveArrived(order)) {
      const earlier = await lookUp(this.#findEarlier(order))
      if (!earlier || earlier.failure || earlier.value) return undefined
    }
    const [courier, merchant] = [this.#feedbackOn('courier', order), this.#feedbackOn('merchant', order)]
    const isOfShop = order instanceof MarketOrderModel
    const { failure } = isOfShop
      ? await this.repository.sendFeedbackMerchant(merchant, courier, order)
      : await this.repository.sendFeedback(courier)
    if (!failure) return isOfShop ? merchant : courier
    if (!mayHaveHappened(failure)) {
      // Another phone may have sent one before.
      await lookUp(this.#findEarlier(order))
      return undefined
    }
    unanswered.add(order.id)
    return (await lookUp(this.repository.getFeedback(order)))?.value
  }

  /** Whether a rating went out that got no answer. The backend may still be at work on it. */
  mayHaveArrived(order: OrderModel): boolean {
    return unanswered.has(order.id)
  }

  /** The customer has closed the question. */
  clearFeedback(): void {
    this.#change(nothingSaid)
  }

  #askAgain?: () => Promise<void>

  /** The rating that got no answer may still arrive, and then there is nothing more to ask. */
  #awaitUnanswered(order: OrderModel): void {
    if (!this.mayHaveArrived(order)) return
    this.#askAgain ??= askUntilThere(
      () => this.isClosed || this.state.feedback !== undefined,
      () => this.#findEarlier(order),
    )
    void this.#askAgain()
  }

  async #findEarlier(order: OrderModel): Promise<Result<FeedbackModel | undefined>> {
    const found = await this.repository.getFeedback(order)
    if (found.value) {
      this.#change({ feedback: found.value })
      this.orderRated.tell(order.id)
    }
    return found
  }

  #feedbackOn(party: RatedParty, { orderId }: OrderModel): FeedbackModel {
    const { [party]: said, tip } = this.state
    // They are sent in the order in which they were offered.
    const tags = this.state.tagsOf(party).filter((tag) => said.tags.includes(tag))
    const { stars: rating, comment } = said
    return new FeedbackModel({ orderId, rating, ratingType: 'STARS', amount: tip / 100, tags, comment })
  }

  #say(party: RatedParty, changes: Partial<PartyRating>): void {
    this.#change({ [party]: this.state[party].copyWith(changes) })
  }

  #change(changes: Partial<RatingState>): void {
    this.emit(this.state.copyWith(changes))
  }
}

injector.registerFactory(RatingCubit, (get) => new RatingCubit(get(IRatingRepository), get(OrderRatedCubit)))
