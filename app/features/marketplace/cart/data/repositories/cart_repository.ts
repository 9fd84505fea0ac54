import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { CartEntity } from '../models/cart_entity'
import { ICartLocalSource } from '../sources/cart_local_source'

export abstract class ICartRepository {
  abstract getCart(): Promise<Result<CartEntity | undefined>>
  abstract upsertCart(cart: CartEntity): Promise<Result<void>>
  abstract deleteCart(): Promise<Result<void>>
}

export class CartRepositoryImpl implements ICartRepository {
  constructor(private readonly localSource: ICartLocalSource) {}

  getCart(): Promise<Result<CartEntity | undefined>> {
    return repositoryGenericFunction(() => this.localSource.getCart())
  }

  upsertCart(cart: CartEntity): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.localSource.upsertCart(cart))
  }

  deleteCart(): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.localSource.deleteCart())
  }
}

injector.registerLazySingleton(ICartRepository, (get) => new CartRepositoryImpl(get(ICartLocalSource)))
