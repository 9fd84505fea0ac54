import { Cubit } from '@/app/core/cubit/cubit'
import type { Value } from '@/app/core/model/value'
import type { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'
import { utilAddMerchants } from '@/app/features/marketplace/shared/utils/merchant_pages'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { wait } from '@/app/utils/time/wait'
import type { BusinessTypeSearchGenericModel } from '../../data/models/business_type_search_model'
import { SearchHomePaginationModel, type PageRequest } from '../../data/models/search_home_pagination_model'
import { SearchHomeSearchTypes } from '../../enums/search_home_search_types'
import { SearchState } from './search_state'

/** Searches by a text and keeps what was found by business type and category, page by page. */
export abstract class GroupedSearchCubit<Entry extends Value> extends Cubit<SearchState<Entry>> {
  /** Without one, it searches in all. */
  businessTypeId: string | undefined
  /** Whether the pages of the last search still count. */
  #isNewest = () => true

  constructor() {
    super(new SearchState())
  }

  protected abstract findGroups(text: string): Promise<Result<readonly BusinessTypeSearchGenericModel<Entry>[]>>
  protected abstract findPage(...request: PageRequest): Promise<Result<SearchHomePaginationModel<Entry>>>

  setBusinessTypeId(id: string | undefined): void {
    this.businessTypeId = id
  }

  /** From an error message, that stays in sight while the search runs; what it finds is shown after a moment of loading. */
  async searchQuery(query: string, { isFromErrorMsg = false } = {}): Promise<void> {
    const isNewest = (this.#isNewest = this.newest())
    this.change(isFromErrorMsg ? { query, isRetrying: true } : { query, status: 'loading' })
    if (query.length < 2) return this.change({ status: 'nothing' })

    const { value: businessTypes } = await this.findGroups(query)
    if (!isNewest()) return
    if (!businessTypes) return this.emitError()
    if (isFromErrorMsg) {
      this.change({ status: 'loading' })
      await wait(2000)
      if (!isNewest()) return
    }
    this.change({ status: 'loaded', businessTypes, categoriesPagination: new Map() })
    // The group in front comes filled, unless one before it was empty.
    if (businessTypes[0]?.pagination.nextIndex === 1) await this.searchMerchantsFromBusinessType(0, true)
  }

  retrySearch({ fromErrorMsg = true } = {}): Promise<void> {
    return this.searchQuery(this.state.query, { isFromErrorMsg: fromErrorMsg })
  }

  /** Loads the next page of a group, or the first when a customer turns to its tab. */
  async searchMerchantsFromBusinessType(index: number, isTabChange: boolean): Promise<void> {
    const group = this.state.businessTypes[index]
    if (!group) return
    const { id } = group.businessType
    const { businessType, none } = SearchHomeSearchTypes
    await this.#getPage(id, id ? businessType : none, isTabChange, group.pagination, (pagination) => ({
      businessTypes: this.state.businessTypes.with(index, group.copyWith({ pagination })),
    }))
  }

  /** The same for a category. */
  async searchMerchantsFromCategory({ id }: CategoryModel, isTabChange: boolean): Promise<void> {
    const pagination = this.state.categoriesPagination.get(id) ?? new SearchHomePaginationModel<Entry>()
    await this.#getPage(id, SearchHomeSearchTypes.category, isTabChange, pagination, (pagination) => ({
      categoriesPagination: new Map(this.state.categoriesPagination).set(id, pagination),
    }))
  }

  emitError(): void {
    this.change({ status: 'failed', isRetrying: false })
  }

  protected change(changes: Partial<SearchState<Entry>>): void {
    this.emit(this.state.copyWith(changes))
  }

  async #getPage(
    id: string,
    type: SearchHomeSearchTypes,
    isTabChange: boolean,
    before: SearchHomePaginationModel<Entry>,
    changesOf: (pagination: SearchHomePaginationModel<Entry>) => Partial<SearchState<Entry>>,
  ): Promise<void> {
    const { status, query } = this.state
    if (status !== 'loaded' || !before.shouldRequest || before.hasReachedMax) return
    const isNewest = this.#isNewest
    this.change(changesOf(before.copyWith({ shouldRequest: false })))
    const { value: page } = await this.findPage(id, isTabChange ? 1 : before.nextIndex, query, type)
    if (!isNewest()) return
    if (page) {
      const iterable = utilAddMerchants(before.iterable, page.iterable)
      this.change({ status: 'loaded', ...changesOf(page.copyWith({ iterable })) })
    } else {
      // A list that has something to show asks for no more until the next search.
      if (before.nextIndex === 1) this.change(changesOf(before))
      this.emitError()
    }
  }
}
