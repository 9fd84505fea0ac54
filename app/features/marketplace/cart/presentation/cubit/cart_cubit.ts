import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { Cubit, type Leaving } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { V3ItemAttachmentOrOptionNotAvailableFailure } from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { IMerchantDetailsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchant_details_repository'
import type { OrderModel } from '@/app/features/order/data/models/order_model'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { EnumApisVersion, UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { argbOf, HexColor } from '@/app/utils/text/hex_color'
import { wait } from '@/app/utils/time/wait'
import { CartEntity } from '../../data/models/cart_entity'
import type { CartItem } from '../../data/models/cart_item'
import { ICartRepository } from '../../data/repositories/cart_repository'
import { markUnavailable, type UnavailableIds } from '../../utils/mark_unavailable'
import { CartState } from './cart_state'

/** A database that does not answer must not keep anybody from shopping. */
const longestRestoringMs = 6000

/** The cart. It holds what one merchant sells and outlives the app's run. */
export class CartCubit extends Cubit<CartState> {
  /** The stored cart is back. Whoever decides by what the cart holds waits for this, as all changes do. */
  readonly restored: Promise<void>
  #isRestored = false
  /** Takes out what is of a customer who has left, perhaps before the stored cart was back. */
  #forget = () => {}

  constructor(
    private readonly repository: ICartRepository,
    private readonly merchantsRepository: IMerchantDetailsRepository,
  ) {
    const color = BusinessTypeConstanst.getColorFromBusinessId()
    super(new CartState({ cartItems: [], color, apisVersion: EnumApisVersion.v3 }))
    this.restored = Promise.race([this.getCacheCart(), wait(longestRestoringMs)])
    void this.restored.then(() => (this.#isRestored = true))
  }

  get merchant(): MerchantModel | undefined {
    return this.state.merchant
  }

  get cartItems(): readonly CartItem[] {
    return this.state.cartItems
  }

  get price(): number {
    return this.state.price
  }

  get color(): string {
    return this.state.color
  }

  get apisVersion(): EnumApisVersion {
    return this.state.apisVersion
  }

  async getCacheCart(): Promise<void> {
    const { value: stored } = await this.repository.getCart()
    // Who could not wait for it may have begun another.
    if (!stored || this.cartItems.length > 0) return
    const { merchant, cartItems, apisVersion, ordersBefore } = stored
    const color = HexColor(stored.color.toString(16))
    this.emit(new CartState({ merchant, cartItems, apisVersion, ordersBefore, color }))
    this.#forget()
  }

  /** A cart that holds what another merchant sells stays with that one. */
  setMerchant(merchant: MerchantModel): void {
    this.#change(() => {
      if (this.cartItems.length === 0 || !this.merchant || this.merchant.equals(merchant)) this.#update({ merchant })
    })
  }

  /** Gives the cart to another merchant, empty. */
  forceSetMerchantAndCleanCartItems(merchant: MerchantModel): void {
    this.#change(() => this.#empty(merchant))
  }

  setCartColor(color: string): void {
    this.#change(() => this.#update({ color }))
  }

  /** Adds a line, or puts it in the place of the one that it is a new version of. */
  addCartItem(line: CartItem): void {
    this.#change(() => {
      const { merchant, cartItems, apisVersion } = this
      new ZuviAnalytics().logAddToCart(line.merchantItem.name, `${line.quantity}`, merchant?.name ?? '')
      const index = cartItems.findIndex(({ uid }) => uid === line.uid)
      const { awaitedUserId, linesSince } = preferences
      if (awaitedUserId && index < 0) void preferences.set({ linesSince: `${linesSince},${line.uid}` })
      this.#update({
        cartItems: index < 0 ? [...cartItems, line] : cartItems.with(index, line),
        apisVersion: cartItems.length > 0 ? apisVersion : UtilApiVersion.versionOf(merchant?.settings),
      })
    })
  }

  removeCartItem({ uid }: CartItem): void {
    this.#change(() => this.#keep((line) => line.uid !== uid))
  }

  /** Removes what can no longer be ordered. Lines that only miss options stay. */
  removeDisableItems(): void {
    this.#change(() => this.#keep(({ disabled }) => !disabled))
  }

  clearCart(): void {
    this.#change(() => this.#empty())
  }

  /** The cart is to become one more order than these, of which the app may never hear. */
  beginOrder(orders: readonly OrderModel[]): void {
    this.#change(() => this.#update({ ordersBefore: this.state.ordersBefore ?? orders.map(({ id }) => id) }))
  }

  /** Clears the cart if one of these orders turns out to be it. */
  clearIfBoughtWith(orders: readonly OrderModel[]): void {
    this.#change(() => {
      if (this.state.isBoughtWith(orders)) this.#empty()
    })
  }

  /** Clears the cart at a logout. What the older backend sells can be ordered by whoever signs in next. */
  override forgetCustomer({ mayReturn = false, isReplaced = false }: Leaving = {}): void {
    if (mayReturn) return
    // What has been added since is somebody else's.
    const since = isReplaced ? preferences.linesSince.split(',') : []
    const isLater = ({ uid }: CartItem) => since.includes(uid)
    this.#forget = () => {
      if (this.apisVersion === EnumApisVersion.v3 && !this.cartItems.every(isLater)) this.#keep(isLater)
    }
    this.#forget()
  }

  /** Reads the merchant anew before checkout. */
  async getMerchantAndSetColorCart(color: string, merchant: MerchantModel): Promise<void> {
    if (!this.#isRestored) await this.restored
    this.#update({ merchant, color })
    if (merchant.id === undefined) return
    const isNewest = this.newest()
    const { value } = await this.merchantsRepository.getMerchantById(merchant.id)
    const { isAvailable, merchantStatus } = merchant
    if (value && isNewest()) this.#update({ merchant: value.copyWith({ isAvailable, merchantStatus }) })
  }

  /** Marks what the backend says that it no longer has, and nothing else. */
  addNotAvailableItemsAttachmentsAndOptions(failure: V3ItemAttachmentOrOptionNotAvailableFailure): void {
    this.#mark(failure)
  }

  resetDisabledStateOfItemsOptionsAndAttachments(): void {
    this.#mark({})
  }

  #mark(ids: UnavailableIds): void {
    this.#change(() => {
      const { cartItems, ordersBefore } = this.state
      this.#update({ cartItems: markUnavailable(cartItems, ids), ordersBefore })
    })
  }

  /** Changes wait for the stored cart and keep their order. */
  #change(change: () => void): void {
    if (this.#isRestored) change()
    else void this.restored.then(change)
  }

  #keep(isKept: (line: CartItem) => unknown): void {
    this.#update({ cartItems: this.cartItems.filter(isKept) })
  }

  #empty(merchant = this.merchant): void {
    this.#update({ merchant, cartItems: [], apisVersion: UtilApiVersion.versionOf(merchant?.settings) })
  }

  #update(changes: Partial<CartState>): void {
    // What is still to be heard of another merchant no longer matters.
    if (changes.merchant) this.newest()
    this.emit(this.state.copyWith(changes.cartItems ? { ordersBefore: undefined, ...changes } : changes))
    const { merchant, cartItems, price, color, apisVersion, ordersBefore } = this.state
    const stored = { merchant, cartItems, price, color: argbOf(color), apisVersion, ordersBefore }
    if (cartItems.length > 0) void this.repository.upsertCart(new CartEntity(stored))
    else if (changes.cartItems) {
      void preferences.set({ merchantNotes: '', driverNotes: '', driverNotesPlace: '' })
      void this.repository.deleteCart()
    }
  }
}

injector.registerLazySingleton(CartCubit, (get) => new CartCubit(get(ICartRepository), get(IMerchantDetailsRepository)))
