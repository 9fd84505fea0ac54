import { injector } from '@/app/core/DI/service_locator'
import { AppLocalDatabase } from '@/app/core/local_database/app_local_database'
import { AppLogger } from '@/app/core/logger/zuvi_logger'
import { CartEntity } from '../models/cart_entity'

/** Keeps one cart. The database serves in the order of the calls, so that nothing overtakes a later change. */
export abstract class ICartLocalSource {
  abstract getCart(): Promise<CartEntity | undefined>
  /** An empty cart is not stored; it is deleted. */
  abstract upsertCart(cart: CartEntity): Promise<void>
  abstract deleteCart(): Promise<void>
}

/** A phone that cannot store the cart still sells: nothing here fails. */
export class CartLocalSource implements ICartLocalSource {
  constructor(private readonly database: AppLocalDatabase) {}

  getCart(): Promise<CartEntity | undefined> {
    return withoutFailing(async () => {
      const [row] = await this.database.execute('SELECT cart FROM cart')
      return row && CartEntity.fromJson(JSON.parse(String(row['cart'] ?? '')))
    })
  }

  async upsertCart(cart: CartEntity): Promise<void> {
    if (cart.cartItems.length === 0) return
    const values = [cart.merchant?.id ?? null, JSON.stringify(cart)]
    await withoutFailing(() =>
      this.database.transaction(async (execute) => {
        const [row] = await execute('SELECT id FROM cart')
        await (row
          ? execute('UPDATE cart SET merchant_id = ?, cart = ? WHERE id = ?', [...values, row['id']!])
          : execute('INSERT INTO cart(merchant_id, cart) VALUES(?, ?)', values))
      }),
    )
  }

  async deleteCart(): Promise<void> {
    await withoutFailing(() => this.database.execute('DELETE FROM cart'))
  }
}

async function withoutFailing<T>(call: () => Promise<T>): Promise<T | undefined> {
  try {
    return await call()
  } catch (error) {
    AppLogger.error('The stored cart', error)
    return undefined
  }
}

injector.registerLazySingleton(ICartLocalSource, (get) => new CartLocalSource(get(AppLocalDatabase)))
