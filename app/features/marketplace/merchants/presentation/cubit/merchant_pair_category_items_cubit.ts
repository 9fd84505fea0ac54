import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { isMissing } from '@/app/core/error/failures'
import { record } from '@/app/core/model/value'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { merchantForCart, type Cart } from '@/app/features/marketplace/cart/utils/merchant_for_cart'
import { UtilApiVersion, type EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { wait } from '@/app/utils/time/wait'
import { MerchantDetailsFilters } from '../../data/models/merchant_details_filters'
import type { MerchantModel } from '../../data/models/merchant_model'
import type { MerchantPairCategoryItems } from '../../data/models/merchant_pair_category_items'
import { IMerchantDetailsRepository } from '../../data/repositories/merchant_details_repository'
import { sortCatalogue } from '../../utils/sort_catalogue'

export class MerchantPairCategoryItemsState extends record<{
  /** Missing once the merchant has left the service. */
  status: 'initial' | 'loading' | 'loaded' | 'failed' | 'missing'
  listCategory: readonly MerchantPairCategoryItems[]
  /** The order that the customer has chosen. */
  filter: MerchantDetailsFilters
}>() {}

/** The catalogue of the merchant whose page is open. */
export class MerchantPairCategoryItemsCubit extends Cubit<MerchantPairCategoryItemsState> {
  /** As it was loaded, whatever order is shown. */
  defaultMerchantPairCategoryItems: readonly MerchantPairCategoryItems[] | undefined
  /** The generation of the backend that is being asked. Another takes over. */
  #asked: EnumApisVersion | undefined

  constructor(
    private readonly repository: IMerchantDetailsRepository,
    private readonly cart: Cart,
  ) {
    super(
      new MerchantPairCategoryItemsState({ status: 'initial', listCategory: [], filter: new MerchantDetailsFilters() }),
    )
  }

  async getMerchantPairCategoryItems(merchant: MerchantModel, merchantId: string): Promise<void> {
    const versioned = await merchantForCart(merchant, this.cart)
    const version = UtilApiVersion.versionOf(versioned.settings)
    if (version === this.#asked) return
    this.#asked = version
    const isNewest = this.newest()
    this.#tell('loading')
    const { value, failure } = await this.repository.getMerchantPairCategoryItems(versioned, merchantId)
    if (!isNewest()) return
    this.#asked = undefined
    if (value) this.#emitLoaded(value)
    else this.#tell(isMissing(failure) ? 'missing' : 'failed')
  }

  /** Sorts the catalogue, or has it come sorted if it has yet to load. */
  async filter(filter: MerchantDetailsFilters): Promise<void> {
    this.emit(this.state.copyWith({ filter }))
    if (!this.defaultMerchantPairCategoryItems || this.state.status === 'loading') return
    const isNewest = this.newest()
    this.#tell('loading')
    await wait(100)
    if (isNewest()) this.#emitLoaded(this.defaultMerchantPairCategoryItems)
  }

  #emitLoaded(categories: readonly MerchantPairCategoryItems[]): void {
    this.defaultMerchantPairCategoryItems = categories
    const { principalFilters } = this.state.filter
    this.#tell('loaded', principalFilters ? sortCatalogue(categories, principalFilters) : categories)
  }

  #tell(
    status: MerchantPairCategoryItemsState['status'],
    listCategory: readonly MerchantPairCategoryItems[] = [],
  ): void {
    this.emit(this.state.copyWith({ status, listCategory }))
  }
}

injector.registerFactory(
  MerchantPairCategoryItemsCubit,
  (get) => new MerchantPairCategoryItemsCubit(get(IMerchantDetailsRepository), get(CartCubit)),
)
