import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { Cubit, type Leaving } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { V3ItemAttachmentOrOptionNotAvailableFailure } from '@/app/core/error/failures'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { IMerchantDetailsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchant_details_repository'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { EnumApisVersion, UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { argbOf, HexColor } from '@/app/utils/text/hex_color'
import { sumOf } from '@/app/utils/text/money'
import { wait } from '@/app/utils/time/wait'
import { CartEntity } from '../../data/models/cart_entity'
import type { CartItem } from '../../data/models/cart_item'
import { ICartRepository } from '../../data/repositories/cart_repository'
import { markUnavailable, type UnavailableIds } from '../../utils/mark_unavailable'
import { CartStateError, CartStateInitial, CartStateLoaded, type CartState } from './cart_state'

/** A database that does not answer must not keep anybody from shopping. */
const longestRestoringMs = 6000

/** The cart. It holds what one merchant sells and outlives the app's run. */
export class CartCubit extends Cubit<CartState> {
  merchant: MerchantModel | undefined
  cartItems: readonly CartItem[] = []
  /** Of all lines that can be ordered. */
  price = 0
  color = BusinessTypeConstanst.getColorFromBusinessId()
  /** The generation of the backend that the cart is ordered from. */
  apisVersion = EnumApisVersion.v3
  /** The stored cart is back. Whoever decides by what the cart holds waits for this, as all changes do. */
  readonly restored: Promise<void>
  #isRestored = false
  #isRead = false
  /** The customer has left before the stored cart was back. */
  #isLeft = false

  constructor(
    private readonly repository: ICartRepository,
    private readonly merchantsRepository: IMerchantDetailsRepository,
  ) {
    super(new CartStateInitial())
    this.restored = Promise.race([this.getCacheCart(), wait(longestRestoringMs)])
    void this.restored.then(() => (this.#isRestored = true))
  }

  get colorValue(): number {
    return argbOf(this.color)
  }

  get cartHasDisableItems(): boolean {
    return this.cartItems.some(({ disabled }) => disabled)
  }

  get cartHasAvailableItems(): boolean {
    return this.cartItems.some(({ isAvailable }) => isAvailable)
  }

  get cartHasDisabledAttachemtsOrOptions(): boolean {
    return this.cartItems.some(({ hasUnavailableOptions }) => hasUnavailableOptions)
  }

  get cartHasDisabledItemsAttachmentsOrOptions(): boolean {
    return this.cartHasDisableItems || this.cartHasDisabledAttachemtsOrOptions
  }

  async getCacheCart(): Promise<void> {
    const { value: stored } = await this.repository.getCart()
    this.#isRead = true
    // Who could not wait for it may have begun another.
    if (!stored || this.cartItems.length > 0) return
    this.merchant = stored.merchant
    this.cartItems = stored.cartItems
    this.color = HexColor(stored.color.toString(16))
    this.apisVersion = stored.apisVersion
    this.calculateCartPrice()
    if (this.#isLeft) this.#forget()
    void wait(5000).then(() => this.#publish())
  }

  /** A cart that holds what another merchant sells stays with that one. */
  setMerchant(merchant: MerchantModel): void {
    this.#change(() => {
      const isKept = this.cartItems.length > 0 && this.merchant !== undefined && !this.merchant.equals(merchant)
      if (!isKept) this.merchant = merchant
      this.calculateCartPrice()
      if (isKept) this.emit(new CartStateError())
      else this.#publish()
    })
  }

  /** Gives the cart to another merchant, empty. */
  forceSetMerchantAndCleanCartItems(merchant: MerchantModel): void {
    this.#change(() => {
      this.merchant = merchant
      this.#empty()
    })
  }

  setApiVersion(): void {
    this.apisVersion = UtilApiVersion.versionOf(this.merchant?.settings)
  }

  setCartColor(color: string): void {
    this.#change(() => {
      if (!this.merchant) return
      this.color = color
      this.#publish()
    })
  }

  /** Adds a line, or puts it in the place of the one that it is a new version of. */
  addCartItem(line: CartItem): void {
    this.#change(() => {
      if (this.cartItems.length === 0) this.setApiVersion()
      new ZuviAnalytics().logAddToCart(line.merchantItem.name, `${line.quantity}`, this.merchant?.name ?? '')
      const index = this.cartItems.findIndex(({ uid }) => uid === line.uid)
      this.cartItems = index < 0 ? [...this.cartItems, line] : this.cartItems.with(index, line)
      if (this.merchant) this.#store()
    })
  }

  removeCartItem({ uid }: CartItem): void {
    this.#change(() => this.#keep((line) => line.uid !== uid))
  }

  /** Removes what can no longer be ordered. Lines that only miss options stay. */
  removeDisableItems({ callback }: { callback?: () => void } = {}): void {
    this.#change(() => {
      this.#keep(({ disabled }) => !disabled)
      callback?.()
    })
  }

  clearCart(): void {
    this.#change(() => {
      if (this.merchant) this.#empty()
    })
  }

  /** Clears the cart at a logout. What the older backend sells can be ordered by whoever signs in next. */
  override forgetCustomer({ mayReturn = false }: Leaving = {}): void {
    if (mayReturn) return
    this.#isLeft = !this.#isRead
    this.#forget()
  }

  #forget(): void {
    if (this.cartItems.length > 0 && this.apisVersion === EnumApisVersion.v3) this.#empty()
  }

  /** Recalculates the total and stores the cart. */
  calculateCartPrice(): void {
    this.price = sumOf(this.cartItems.flatMap(({ disabled, price }) => (disabled ? [] : [price])))
    const { colorValue: color, price, merchant, cartItems, apisVersion } = this
    void this.repository.upsertCart(new CartEntity({ color, price, merchant, cartItems, apisVersion }))
    this.emit(new CartStateInitial())
  }

  /** Reads the merchant anew before checkout. */
  async getMerchantAndSetColorCart(color: string, merchant: MerchantModel): Promise<void> {
    if (!this.#isRestored) await this.restored
    this.merchant = merchant
    if (merchant.id === undefined) return
    const { value } = await this.merchantsRepository.getMerchantById(merchant.id)
    if (this.merchant !== merchant) return
    const { isAvailable, merchantStatus } = merchant
    this.merchant = value?.copyWith({ isAvailable, merchantStatus }) ?? merchant
    this.emit(new CartStateLoaded(this.merchant, this.price, color, this.cartItems))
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
      this.cartItems = markUnavailable(this.cartItems, ids)
      if (this.merchant) this.#store()
    })
  }

  /** Changes wait for the stored cart and keep their order. */
  #change(change: () => void): void {
    if (this.#isRestored) change()
    else void this.restored.then(change)
  }

  #keep(isKept: (line: CartItem) => unknown): void {
    this.cartItems = this.cartItems.filter(isKept)
    if (this.merchant) this.#store()
  }

  #empty(): void {
    this.cartItems = []
    this.setApiVersion()
    this.#store()
  }

  #store(): void {
    this.calculateCartPrice()
    if (this.cartItems.length === 0) void this.repository.deleteCart()
    this.#publish()
  }

  #publish(): void {
    if (this.merchant) this.emit(new CartStateLoaded(this.merchant, this.price, this.color, this.cartItems))
  }
}

injector.registerLazySingleton(CartCubit, (get) => new CartCubit(get(ICartRepository), get(IMerchantDetailsRepository)))
