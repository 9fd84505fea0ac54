import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { AppMembershipsCubit } from '@/app/features/marketplace/memberships/presentation/cubit/app_memberships_cubit'
import type { BusinessTypeModel } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'
import { FilterModel } from '@/app/features/marketplace/merchants/data/models/filter_model'
import type { MerchantListModel } from '@/app/features/marketplace/merchants/data/models/merchant_list_model'
import { IMerchantsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchants_repository'
import { noPages, withPage } from '@/app/features/marketplace/shared/utils/merchant_pages'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { wait } from '@/app/utils/time/wait'
import { MerchantsState } from './merchants_state'

/** The merchants of one business type or one of its categories, page by page. */
export class MerchantsCubit extends Cubit<MerchantsState> {
  constructor(
    private readonly repository: IMerchantsRepository,
    private readonly memberships: AppMembershipsCubit,
  ) {
    super(new MerchantsState({ status: 'initial', ...noPages, filters: new FilterModel(), fromCategoryList: false }))
  }

  /** This and the next begin the list anew. */
  getMerchantsByBusinessTypeAndPage(businessType: BusinessTypeModel, { fromCategoryList = false } = {}): Promise<void> {
    return this.#begin(businessType, fromCategoryList)
  }

  getMerchantsByCategoryAndPage(category: CategoryModel): Promise<void> {
    return this.#begin(category, true)
  }

  /** Unless one is on its way. */
  async getNextPage(): Promise<void> {
    if (this.state.status === 'loading' || this.state.hasReachedMax) return
    this.#change({ status: 'loading' })
    await this.#request()
  }

  /** Loads anew what the list shows, or the business type if it has shown nothing yet. */
  emitFromPullToRefresh(businessType: BusinessTypeModel): Promise<void> {
    return this.#begin(this.state.businessTypeOrCategory ?? businessType, false)
  }

  /** Loads as many pages anew as are shown, behind them: whoever returns to the app is where they were. */
  async refreshInPlace(businessType: BusinessTypeModel): Promise<void> {
    const { hasList, merchants, nextPage } = this.state
    if (!hasList) return this.emitFromPullToRefresh(businessType)
    const isNewest = this.newest()
    const answers = await Promise.all(Array.from({ length: nextPage - 1 }, (_, page) => this.#fetch(page + 1)))
    if (!isNewest()) return
    const pages = answers.flatMap(({ value }) => value ?? [])
    // A next page may have been given up for these. Only a new list asks for it again.
    const isWhole = pages.length === answers.length
    this.#change({ status: 'loaded', ...(isWhole ? pages.reduce(withPage, noPages) : { merchants: [...merchants] }) })
  }

  /** Tries again while the error stays in sight. */
  async emitFromError(businessType: BusinessTypeModel): Promise<void> {
    this.#change({ businessTypeOrCategory: this.state.businessTypeOrCategory ?? businessType })
    await this.#request()
  }

  async setFilters(filters: FilterModel): Promise<void> {
    if (filters.equals(this.state.filters)) return
    this.#change({ filters })
    const target = this.state.businessTypeOrCategory
    if (target) await this.#begin(target, target instanceof CategoryModel)
  }

  async #begin(businessTypeOrCategory: BusinessTypeModel | CategoryModel, fromCategoryList: boolean): Promise<void> {
    this.#change({ status: 'loading', businessTypeOrCategory, ...noPages, fromCategoryList })
    await this.#request()
  }

  async #request(): Promise<void> {
    const isNewest = this.newest()
    void this.memberships.getAppMemberships()
    const before = this.state
    const { value } = await this.#fetch(before.nextPage)
    if (!isNewest()) return
    if (!value) return this.#change({ status: 'failed', ...noPages })
    if (before.status === 'failed') {
      // What takes the place of an error comes after a moment of loading.
      this.#change({ status: 'loading', fromCategoryList: before.businessTypeOrCategory instanceof CategoryModel })
      await wait(1000)
      if (!isNewest()) return
    }
    this.#change({ status: 'loaded', ...withPage(before, value) })
  }

  #fetch(page: number): Promise<Result<MerchantListModel>> {
    const { businessTypeOrCategory: target, filters } = this.state
    return target instanceof CategoryModel
      ? this.repository.getMerchantsByCategoryAndPage(target, filters, page)
      : this.repository.getMerchantsByBusinessTypeAndPage(target!, filters, page)
  }

  #change(changes: Partial<MerchantsState>): void {
    this.emit(this.state.copyWith(changes))
  }
}

injector.registerFactory(
  MerchantsCubit,
  (get) => new MerchantsCubit(get(IMerchantsRepository), get(AppMembershipsCubit)),
)
