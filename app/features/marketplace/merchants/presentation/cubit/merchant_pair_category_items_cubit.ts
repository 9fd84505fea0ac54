import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { merchantForCart, type Cart } from '@/app/features/marketplace/cart/utils/merchant_for_cart'
import type { MerchantPairCategoryItems } from '@/app/features/marketplace/merchant_item/data/models/merchant_pair_category_items'
import { wait } from '@/app/utils/time/wait'
import type { MerchantModel } from '../../data/models/merchant_model'
import { IMerchantDetailsRepository } from '../../data/repositories/merchant_details_repository'
import { sortCatalogue } from '../../utils/sort_catalogue'
import type { EnumMerchantDetailsFilters, MerchantDetailsFilters } from './merchant_detail_filter_cubit'
import {
  MerchantPairCategoryItemsStateError,
  MerchantPairCategoryItemsStateInitial,
  MerchantPairCategoryItemsStateLoaded,
  MerchantPairCategoryItemsStateLoading,
  type MerchantPairCategoryItemsState,
} from './merchant_pair_category_items_state'

/** The catalogue of the merchant whose page is open. */
export class MerchantPairCategoryItemsCubit extends Cubit<MerchantPairCategoryItemsState> {
  /** As it was loaded, whatever order is shown. */
  defaultMerchantPairCategoryItems: readonly MerchantPairCategoryItems[] | undefined
  isLoading = false
  #sorting: EnumMerchantDetailsFilters | undefined

  constructor(
    private readonly repository: IMerchantDetailsRepository,
    private readonly cart: Cart,
  ) {
    super(new MerchantPairCategoryItemsStateInitial())
  }

  async getMerchantPairCategoryItems(merchant: MerchantModel, merchantId: string): Promise<void> {
    if (this.isLoading) return
    this.isLoading = true
    this.emit(new MerchantPairCategoryItemsStateLoading())
    const versioned = await merchantForCart(merchant, this.cart)
    const { value } = await this.repository.getMerchantPairCategoryItems(versioned, merchantId)
    this.isLoading = false
    if (!value) return this.emit(new MerchantPairCategoryItemsStateError())
    this.defaultMerchantPairCategoryItems = value
    this.#emitLoaded(value)
  }

  /** Sorts the catalogue, or has it come sorted if it has yet to load. */
  async filter({ principalFilters }: MerchantDetailsFilters): Promise<void> {
    this.#sorting = principalFilters
    if (!this.defaultMerchantPairCategoryItems || this.isLoading) return
    this.emit(new MerchantPairCategoryItemsStateLoading())
    await wait(100)
    if (!this.isLoading) this.#emitLoaded(this.defaultMerchantPairCategoryItems)
  }

  #emitLoaded(categories: readonly MerchantPairCategoryItems[]): void {
    const sorted = this.#sorting ? sortCatalogue(categories, this.#sorting) : categories
    this.emit(new MerchantPairCategoryItemsStateLoaded(sorted))
  }
}

injector.registerFactory(
  MerchantPairCategoryItemsCubit,
  (get) => new MerchantPairCategoryItemsCubit(get(IMerchantDetailsRepository), get(CartCubit)),
)
