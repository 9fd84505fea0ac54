import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { FilterModel, type EnumMerchantStatus } from '@/app/features/marketplace/merchants/data/models/filter_model'
import { MerchantFilterManagerState } from './merchant_filter_manager_state'

/** The filters of the home tabs, for as long as the app runs, and the one that is being edited. */
export class MerchantFilterManagerCubit extends Cubit<MerchantFilterManagerState> {
  /** The id of the business type whose tab is selected. */
  #businessTypeId = ''
  #activeFilters: ReadonlyMap<string, FilterModel> = new Map()

  constructor() {
    super(MerchantFilterManagerState.initial())
  }

  selectBusinessType(id: string): void {
    this.#businessTypeId = id
  }

  /** Editing begins with what is in force. */
  setCacheFiltersInitialState(): void {
    this.#edit(this.#activeFilters.get(this.#businessTypeId) ?? new FilterModel())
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
    const { cacheFilters } = this.state
    this.#activeFilters = new Map(this.#activeFilters).set(this.#businessTypeId, cacheFilters)
    this.#edit(cacheFilters)
  }

  #edit(cacheFilters: FilterModel): void {
    this.emit(new MerchantFilterManagerState({ activeFilters: this.#activeFilters, cacheFilters }))
  }
}

injector.registerLazySingleton(MerchantFilterManagerCubit, () => new MerchantFilterManagerCubit())
