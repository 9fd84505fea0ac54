import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { isMissing } from '@/app/core/error/failures'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { merchantForCart, type Cart } from '@/app/features/marketplace/cart/utils/merchant_for_cart'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { IItemDetailsRepository } from '../../data/repositories/item_details_repository'
import {
  ItemDetailsStateError,
  ItemDetailsStateLoaded,
  ItemDetailsStateLoading,
  type ItemDetailsState,
} from './item_details_state'

/** The option groups of the item whose page is open. */
export class ItemDetailsCubit extends Cubit<ItemDetailsState> {
  constructor(
    private readonly repository: IItemDetailsRepository,
    private readonly cart: Cart,
  ) {
    super(new ItemDetailsStateLoading())
  }

  async getItemAttachments(itemId: string, merchant: MerchantModel): Promise<void> {
    this.emit(new ItemDetailsStateLoading())
    const versioned = await merchantForCart(merchant, this.cart)
    const { value, failure } = await this.repository.getItemAttachments(itemId, versioned)
    this.emit(value ? new ItemDetailsStateLoaded(value) : new ItemDetailsStateError(isMissing(failure)))
  }

  emitError(): void {
    this.emit(new ItemDetailsStateError())
  }
}

injector.registerFactory(ItemDetailsCubit, (get) => new ItemDetailsCubit(get(IItemDetailsRepository), get(CartCubit)))
