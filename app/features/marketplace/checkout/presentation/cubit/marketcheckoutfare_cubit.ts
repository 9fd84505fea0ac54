import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { CardListCubit } from '@/app/features/wallet/presentation/cubit/card_list_cubit'
import { isOrderPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { PriceSubject } from '@/app/utils/calls/price_subject'
import { shareRunning } from '@/app/utils/calls/share_running'
import { IMarketCheckoutRepository } from '../../data/repositories/market_checkout_repository'
import { buildCartForMarketplaceFareAndOrderCreation } from '../../utils/build_cart'
import * as states from './marketcheckoutfare_state'

/** What the cart costs where it is to be brought, for whoever pays. */
export class MarketcheckoutfareCubit extends Cubit<states.MarketcheckoutfareState> {
  readonly #asked = new PriceSubject()
  #isPlaceNew = false

  constructor(
    private readonly repository: IMarketCheckoutRepository,
    private readonly cart: CartCubit,
    private readonly cardList: CardListCubit,
  ) {
    super(new states.MarketcheckoutfareStateLoading())
    // What one cart was to be paid with says nothing of the next.
    let wasEmpty = false
    cart.listen(({ cartItems }) => {
      const isEmpty = cartItems.length === 0
      if (wasEmpty && !isEmpty) cardList.initDefaultCard()
      wasEmpty = isEmpty
    })
  }

  /** Whether the last fare was asked for this cart, place and account, and lately. Only such a fare can be paid. */
  get isUpToDate(): boolean {
    return this.#asked.isStill(this.#subject)
  }

  /** Resolves when there is a fare, or a reason for none. */
  getMarketFare({ fromCheckoutLocationListener = false } = {}): Promise<void> {
    this.#isPlaceNew ||= fromCheckoutLocationListener
    return this.#load()
  }

  /** Has the customer's company pay, or the customer. */
  changeCorporate(isCorporate: boolean): Promise<void> {
    void preferences.set({ marketSelectCorporate: isCorporate })
    return this.getMarketFare()
  }

  override forgetCustomer(): void {
    this.newest()
    // Whoever signs in does not wait for what was asked for before.
    this.#load.drop()
    this.emit(new states.MarketcheckoutfareStateLoading())
  }

  readonly #load = shareRunning(async () => {
    const isNewest = this.newest()
    this.emit(new states.MarketcheckoutfareStateLoading())
    const outcome = await this.#ask(isNewest)
    if (!isNewest()) return
    this.#isPlaceNew = false
    this.emit(outcome)
  })

  /** Asks again if what it was asked for has changed on the way. */
  async #ask(isNewest: () => boolean): Promise<states.MarketcheckoutfareState> {
    this.#asked.ask(this.#subject)
    const { apisVersion, cartItems, merchant } = this.cart
    const [{ failure, value }] = await Promise.all([
      this.repository.getMarketFare(apisVersion, cartItems, merchant),
      this.cardList.getAllCardsKeepingSelected(),
    ])
    if (isNewest() && !this.isUpToDate) return this.#ask(isNewest)
    return failure
      ? new states.MarketcheckoutfareStateError(failure, this.#isPlaceNew)
      : new states.MarketcheckoutfareStateLoaded(value)
  }

  get #subject(): string {
    const { apisVersion, cartItems, merchant } = this.cart
    const lines = buildCartForMarketplaceFareAndOrderCreation(false, apisVersion, cartItems)
    const { latitude, longitude } = preferences
    return JSON.stringify([merchant?.id, lines, latitude, longitude, isOrderPaidByCompany(apisVersion)])
  }
}

injector.registerLazySingleton(
  MarketcheckoutfareCubit,
  (get) => new MarketcheckoutfareCubit(get(IMarketCheckoutRepository), get(CartCubit), get(CardListCubit)),
)
