import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import type { CustomerAddress } from '@/app/features/location/data/models/customer_address'
import { IFavoritesLocationsRepository } from '@/app/features/location/data/repositories/favorites_locations_repository'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { EnumFavoriteLocationType } from '../../enums/enum_favorite_location_type'
import {
  FavoriteLocationsListActions,
  FavoriteLocationsListStateError,
  FavoriteLocationsListStateInitial,
  FavoriteLocationsListStateLoaded,
  FavoriteLocationsListStateLoading,
  FavoriteLocationsListStateOverride,
  type FavoriteLocationsListState,
} from './favorite_locations_list_state'

const { home, work, recent, other } = EnumFavoriteLocationType
const weights = { [home]: 0, [work]: 1, [recent]: 2, [other]: 2 }

/** The addresses that the customer has saved: at most one home, one work, and any number of others. */
export class FavoriteLocationsListCubit extends Cubit<FavoriteLocationsListState> {
  /** Absent until they have been loaded. */
  savedAddresses: readonly CustomerAddress[] | undefined
  recentAddresses: readonly CustomerAddress[] | undefined

  constructor(private readonly repository: IFavoritesLocationsRepository) {
    super(new FavoriteLocationsListStateInitial())
  }

  async getAddresses(): Promise<void> {
    this.emit(new FavoriteLocationsListStateLoading())
    await this.fetchAddresses()
  }

  async fetchAddresses({ action }: { action?: FavoriteLocationsListActions } = {}): Promise<void> {
    if (await this.#load()) this.#emitLoaded({ action })
    else this.emit(new FavoriteLocationsListStateError())
  }

  /** With `override`, the address replaces the customer's other home or work. */
  async saveOrUpdateAddresses(address: CustomerAddress, { override = false } = {}): Promise<void> {
    this.emit(new FavoriteLocationsListStateLoading())
    const saved = this.savedAddresses ?? []
    const isKnown = saved.some(({ id }) => id === address.id)
    const rival = saved.find(({ id, type }) => type !== other && type === address.type && id !== address.id)
    if (rival && !override) return this.emit(new FavoriteLocationsListStateOverride(address.type))

    const { failure } = await (rival ? this.#replace(rival, address, isKnown) : this.#save(address, isKnown))
    // What is saved is saved, even if the list cannot be loaded now.
    await this.#load()
    if (failure) this.#emitLoaded({ saveFailed: true })
    else this.#emitLoaded({ action: FavoriteLocationsListActions[isKnown ? 'edit' : 'add'] })
  }

  #save(address: CustomerAddress, isKnown: boolean): Promise<Result<boolean>> {
    return isKnown ? this.repository.updateAddress(address) : this.repository.saveAddress(address)
  }

  /** Changes the other home or work into the new one, in one step, so that whatever fails there always is one. */
  async #replace(rival: CustomerAddress, address: CustomerAddress, isKnown: boolean): Promise<Result<boolean>> {
    const result = await this.repository.updateAddress(address.copyWith({ id: rival.id }))
    return isKnown && !result.failure ? this.repository.deleteAddress(address) : result
  }

  async deleteAddresses(address: CustomerAddress): Promise<void> {
    this.emit(new FavoriteLocationsListStateLoading())
    const { failure } = await this.repository.deleteAddress(address)
    if (failure) return this.emit(new FavoriteLocationsListStateError())
    this.savedAddresses = this.savedAddresses?.filter(({ id }) => id !== address.id)
    void this.fetchAddresses({ action: FavoriteLocationsListActions.delete })
  }

  /** The customer keeps the home or work there was. */
  setLoadedState(): void {
    this.emit(new FavoriteLocationsListStateInitial())
    this.#emitLoaded()
  }

  override forgetCustomer(): void {
    this.savedAddresses = this.recentAddresses = undefined
    this.emit(new FavoriteLocationsListStateInitial())
  }

  async #load(): Promise<boolean> {
    const { userId } = preferences
    const { failure, value } = await this.repository.getAddresses()
    if (failure || userId !== preferences.userId) return false
    const sorted = value.toSorted((a, b) => weights[a.type] - weights[b.type])
    this.savedAddresses = sorted.filter(({ type }) => type !== recent)
    this.recentAddresses = sorted.filter(({ type }) => type === recent)
    return true
  }

  #emitLoaded({ saveFailed = false, action }: { saveFailed?: boolean; action?: FavoriteLocationsListActions } = {}) {
    const { savedAddresses = [], recentAddresses = [] } = this
    this.emit(new FavoriteLocationsListStateLoaded(savedAddresses, recentAddresses, saveFailed, action))
  }
}

injector.registerLazySingleton(
  FavoriteLocationsListCubit,
  (get) => new FavoriteLocationsListCubit(get(IFavoritesLocationsRepository)),
)
