import { Cubit } from '@/app/core/cubit/cubit'
import type { Value } from '@/app/core/model/value'
import type { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { deliveryPlaceIn } from '@/app/features/location/utils/delivery_place_in'
import type { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'
import { utilAddMerchants } from '@/app/features/marketplace/merchants/utils/util_add_merchants'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { wait } from '@/app/utils/time/wait'
import type { BusinessTypeSearchGenericModel } from '../../data/models/business_type_search_model'
import { SearchHomePaginationModel, type PageRequest } from '../../data/models/search_home_pagination_model'
import { SearchHomeSearchTypes } from '../../enums/search_home_search_types'
import {
  SearchStateError,
  SearchStateInitial,
  SearchStateLoaded,
  SearchStateLoading,
  type SearchState,
} from './search_state'

/** Searches by a text and keeps what was found by business type and category, page by page. */
export abstract class GroupedSearchCubit<Entry extends Value> extends Cubit<SearchState<Entry>> {
  query = ''
  /** Without one, it searches in all. */
  businessTypeId: string | undefined
  #businessTypes: readonly BusinessTypeSearchGenericModel<Entry>[] = []
  #categoriesPagination: ReadonlyMap<string, SearchHomePaginationModel<Entry>> = new Map()
  /** Only the latest search counts; what older ones and their pages still bring is dropped. */
  #searches = 0

  constructor(private readonly locationManager: LocationManagerCubit) {
    super(new SearchStateInitial())
  }

  protected abstract findGroups(text: string): Promise<Result<readonly BusinessTypeSearchGenericModel<Entry>[]>>
  protected abstract findPage(...request: PageRequest): Promise<Result<SearchHomePaginationModel<Entry>>>

  setBusinessTypeId(id: string | undefined): void {
    this.businessTypeId = id
  }

  /** From an error message, that stays in sight while the search runs; what it finds is shown after a moment of loading. */
  async searchQuery(text: string, { isFromErrorMsg = false } = {}): Promise<void> {
    const search = ++this.#searches
    this.query = text
    if (isFromErrorMsg && this.state instanceof SearchStateError) {
      this.emit(new SearchStateInitial())
      this.emit(new SearchStateError({ isRetrying: true }))
    } else this.emit(new SearchStateLoading())
    if (text.length < 2) return this.emit(new SearchStateError({ isShortQuery: true }))
    if (deliveryPlaceIn(this.locationManager.state) !== 'known') {
      return this.emit(new SearchStateError({ isNoLocation: true }))
    }

    const { value: businessTypes } = await this.findGroups(text)
    if (search !== this.#searches) return
    if (!businessTypes) return this.emitError()
    if (isFromErrorMsg) {
      this.emit(new SearchStateLoading())
      await wait(2000)
      if (search !== this.#searches) return
    }
    this.#businessTypes = businessTypes
    this.#categoriesPagination = new Map()
    this.#emitLoaded()
    // The group in front comes filled, unless one before it was empty.
    if (businessTypes[0]?.pagination.nextIndex === 1) await this.searchMerchantsFromBusinessType(0, true)
  }

  retrySearch({ fromErrorMsg = true } = {}): Promise<void> {
    return this.searchQuery(this.query, { isFromErrorMsg: fromErrorMsg })
  }

  /** Loads the next page of a group, or the first when a customer turns to its tab. */
  async searchMerchantsFromBusinessType(index: number, isTabChange: boolean): Promise<void> {
    const group = this.#businessTypes[index]
    if (!group) return
    const { id } = group.businessType
    const { businessType, none } = SearchHomeSearchTypes
    await this.#getPage(id, id ? businessType : none, isTabChange, group.pagination, (pagination) => {
      this.#businessTypes = this.#businessTypes.with(index, group.copyWith({ pagination }))
    })
  }

  /** The same for a category. */
  async searchMerchantsFromCategory({ id }: CategoryModel, isTabChange: boolean): Promise<void> {
    const pagination = this.#categoriesPagination.get(id) ?? new SearchHomePaginationModel<Entry>()
    await this.#getPage(id, SearchHomeSearchTypes.category, isTabChange, pagination, (pagination) => {
      this.#categoriesPagination = new Map(this.#categoriesPagination).set(id, pagination)
    })
  }

  emitError(): void {
    this.emit(new SearchStateError())
  }

  async #getPage(
    id: string,
    type: SearchHomeSearchTypes,
    isTabChange: boolean,
    before: SearchHomePaginationModel<Entry>,
    keep: (pagination: SearchHomePaginationModel<Entry>) => void,
  ): Promise<void> {
    const isInSight = this.state instanceof SearchStateLoaded
    if (!isInSight || !before.shouldRequest || before.hasReachedMax) return
    const search = this.#searches
    keep(before.copyWith({ shouldRequest: false }))
    const { value: page } = await this.findPage(id, isTabChange ? 1 : before.nextIndex, this.query, type)
    if (search !== this.#searches) return
    if (page) {
      keep(page.copyWith({ iterable: utilAddMerchants(before.iterable, page.iterable) }))
      this.#emitLoaded()
    } else {
      // A list that has something to show asks for no more until the next search.
      if (before.nextIndex === 1) keep(before)
      this.emitError()
    }
  }

  #emitLoaded(): void {
    this.emit(new SearchStateLoaded(this.#businessTypes, this.#categoriesPagination))
  }
}
