import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { CartItem } from '../../data/models/cart_item'

/** The cart is as the fields of its holder say. */
export class CartStateInitial {}
export class CartStateLoaded {
  constructor(
    readonly merchant: MerchantModel,
    readonly price: number,
    readonly color: string,
    readonly cartItems: readonly CartItem[],
  ) {}
}
/** The cart holds what another merchant sells. */
export class CartStateError {}

export type CartState = CartStateInitial | CartStateLoaded | CartStateError
