import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { AppMembershipsCubit } from '@/app/features/marketplace/memberships/presentation/cubit/app_memberships_cubit'
import type { BusinessTypeModel } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'
import { FilterModel } from '@/app/features/marketplace/merchants/data/models/filter_model'
import type { MerchantListModel } from '@/app/features/marketplace/merchants/data/models/merchant_list_model'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { IMerchantsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchants_repository'
import { utilAddMerchants } from '@/app/features/marketplace/merchants/utils/util_add_merchants'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { wait } from '@/app/utils/time/wait'
import {
  MerchantsStateError,
  MerchantsStateInitial,
  MerchantsStateLoaded,
  MerchantsStateLoading,
  MerchantsStateLoadingPagination,
  type MerchantsState,
} from './merchants_state'

/** The merchants of one business type or one of its categories, page by page. */
export class MerchantsCubit extends Cubit<MerchantsState> {
  businessTypeOrCategory: BusinessTypeModel | CategoryModel | undefined
  filters = new FilterModel()
  /** Replaced when the list begins anew or grows. Answers to what was asked before that are dropped. */
  #merchants: readonly MerchantModel[] = []
  #page = 1
  #isIdle = true

  constructor(
    private readonly repository: IMerchantsRepository,
    private readonly memberships: AppMembershipsCubit,
  ) {
    super(new MerchantsStateInitial())
  }

  /** Starts over with `reset`, else asks for the next page; `force` asks even when it seems needless. */
  async getMerchantsByBusinessTypeAndPage(
    businessType: BusinessTypeModel,
    reset: boolean,
    force: boolean,
    { fromCategoryList = false } = {},
  ): Promise<void> {
    await this.#getPage(businessType, reset, force, fromCategoryList)
  }

  async getMerchantsByCategoryAndPage(category: CategoryModel, reset: boolean, force: boolean): Promise<void> {
    await this.#getPage(category, reset, force, true)
  }

  /** Loads anew what the list shows, or the business type if it has shown nothing yet. */
  async emitFromPullToRefresh(businessType: BusinessTypeModel): Promise<void> {
    this.emit(new MerchantsStateLoading(false))
    this.#startOver()
    await this.#request(this.businessTypeOrCategory ?? businessType)
  }

  /** Loads as many pages anew as are shown, behind them: whoever returns to the app is where they were. */
  async refreshInPlace(businessType: BusinessTypeModel): Promise<void> {
    const target = this.businessTypeOrCategory
    if (!target || !('merchants' in this.state)) return this.emitFromPullToRefresh(businessType)
    const before = this.#merchants
    const answers = await Promise.all(
      Array.from({ length: this.#page - 1 }, (_, page) => this.#fetch(target, page + 1)),
    )
    const pages = answers.flatMap(({ value }) => value ?? [])
    if (this.#merchants !== before || pages.length < answers.length) return
    this.#merchants = pages.reduce<readonly MerchantModel[]>((all, page) => utilAddMerchants(all, page.merchants), [])
    this.#emitLoaded(target, pages.at(-1)!)
  }

  /** Tries again while the error stays in sight; what comes is shown after a moment of loading. */
  async emitFromError(businessType: BusinessTypeModel): Promise<void> {
    this.businessTypeOrCategory ??= businessType
    this.#startOver()
    await this.#request(this.businessTypeOrCategory, async (target) => {
      this.emit(new MerchantsStateLoading(target instanceof CategoryModel))
      await wait(1000)
    })
  }

  emitErroFromAnotherCubit(): void {
    this.emit(new MerchantsStateError())
  }

  setBusinessTypeCategory(businessType: BusinessTypeModel): void {
    this.businessTypeOrCategory = businessType
  }

  async setFilters(filters: FilterModel): Promise<void> {
    if (filters.equals(this.filters)) return
    this.filters = filters
    const target = this.businessTypeOrCategory
    if (target) await this.#getPage(target, true, true, target instanceof CategoryModel)
  }

  async #getPage(
    target: BusinessTypeModel | CategoryModel,
    reset: boolean,
    force: boolean,
    fromCategoryList: boolean,
  ): Promise<void> {
    this.businessTypeOrCategory = target
    const { state } = this
    if (reset) {
      this.#startOver()
      this.emit(new MerchantsStateLoading(fromCategoryList))
    } else if (state instanceof MerchantsStateLoaded) {
      const { merchants, hasReachedMax, filters, businessTypeOrCategory } = state
      this.emit(new MerchantsStateLoadingPagination(merchants, hasReachedMax, filters, businessTypeOrCategory))
    }
    const isAtEnd = !reset && 'hasReachedMax' in state && state.hasReachedMax
    if (force || (this.#isIdle && !isAtEnd)) await this.#request(target)
  }

  #startOver(): void {
    this.#merchants = []
    this.#page = 1
    this.#isIdle = true
  }

  async #request(
    target: BusinessTypeModel | CategoryModel,
    beforeShown?: (target: BusinessTypeModel | CategoryModel) => Promise<void>,
  ): Promise<void> {
    const before = this.#merchants
    this.#isIdle = false
    void this.memberships.getAppMemberships()
    const { failure, value } = await this.#fetch(target, this.#page)
    if (this.#merchants !== before) return
    if (failure) {
      this.#isIdle = true
      this.emit(new MerchantsStateError())
      return
    }
    await beforeShown?.(target)
    if (this.#merchants !== before) return
    this.#merchants = utilAddMerchants(before, value.merchants)
    this.#page++
    this.#emitLoaded(target, value)
  }

  #fetch(target: BusinessTypeModel | CategoryModel, page: number): Promise<Result<MerchantListModel>> {
    return target instanceof CategoryModel
      ? this.repository.getMerchantsByCategoryAndPage(target, this.filters, page)
      : this.repository.getMerchantsByBusinessTypeAndPage(target, this.filters, page)
  }

  #emitLoaded(target: BusinessTypeModel | CategoryModel, lastPage: MerchantListModel): void {
    this.#isIdle = true
    const hasReachedMax = lastPage.hasReachedMax || lastPage.merchants.length === 0
    this.emit(new MerchantsStateInitial())
    this.emit(new MerchantsStateLoaded(this.#merchants, hasReachedMax, this.filters, target))
  }
}

injector.registerFactory(
  MerchantsCubit,
  (get) => new MerchantsCubit(get(IMerchantsRepository), get(AppMembershipsCubit)),
)
