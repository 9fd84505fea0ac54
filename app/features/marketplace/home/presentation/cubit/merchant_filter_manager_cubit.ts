import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record } from '@/app/core/model/value'
import { FilterModel, type EnumMerchantStatus } from '@/app/features/marketplace/merchants/data/models/filter_model'

export class MerchantFilterManagerState extends record<{
  /** What is in force, by the ids of the business types. Those without an entry are not narrowed. */
  activeFilters: ReadonlyMap<string, FilterModel>
  /** What the filter sheet shows. */
  cacheFilters: FilterModel
}>() {}

/** The filters of the home tabs, for as long as the app runs, and the one that is being edited. */
export class MerchantFilterManagerCubit extends Cubit<MerchantFilterManagerState> {
  /** Whose filter is being edited. */
  #businessTypeId = ''

  constructor() {
    super(new MerchantFilterManagerState({ activeFilters: new Map(), cacheFilters: new FilterModel() }))
  }

  /** Editing begins with what is in force. */
  setCacheFiltersInitialState(businessTypeId: string): void {
    this.#businessTypeId = businessTypeId
    this.#edit(this.state.activeFilters.get(businessTypeId) ?? new FilterModel())
  }

  setYappyPayment(yappy: boolean): void {
    this.#edit(this.state.cacheFilters.copyWith({ yappy }))
  }

  setMerchantStatus(merchantStatus: EnumMerchantStatus): void {
    this.#edit(this.state.cacheFilters.copyWith({ merchantStatus }))
  }

  setDistance(distance: number): void {
    this.#edit(this.state.cacheFilters.copyWith({ distance }))
  }

  clearCacheFilter(): void {
    this.#edit(new FilterModel())
  }

  applyFilters(): void {
    const { activeFilters, cacheFilters } = this.state
    this.emit(this.state.copyWith({ activeFilters: new Map(activeFilters).set(this.#businessTypeId, cacheFilters) }))
  }

  #edit(cacheFilters: FilterModel): void {
    this.emit(this.state.copyWith({ cacheFilters }))
  }
}

injector.registerLazySingleton(MerchantFilterManagerCubit, () => new MerchantFilterManagerCubit())
