import { injector } from '@/app/core/DI/service_locator'
import { Cubit } from '@/app/core/cubit/cubit'
import { preferences } from '@/app/core/preferences/preferences'
import type { CustomerAddress } from '@/app/features/location/data/models/customer_address'
import { IFavoritesLocationsRepository } from '@/app/features/location/data/repositories/favorites_locations_repository'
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
  /** Were deleted to make room for others that could not be saved. They come back as soon as the backend takes them. */
  readonly #displaced: CustomerAddress[] = []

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

    // An earlier attempt may have made room already.
    const displaced = this.#displaced.find(({ type }) => type === address.type)
    if (displaced) this.#displaced.splice(this.#displaced.indexOf(displaced), 1)
    else if (rival) {
      const { failure } = await this.repository.deleteAddress(rival)
      if (failure) return this.#emitLoaded({ saveFailed: true })
    }
    const { failure } = await (isKnown ? this.repository.updateAddress(address) : this.repository.saveAddress(address))
    if (!failure) {
      // It is saved, even if the list cannot be loaded now.
      await this.#load()
      return this.#emitLoaded({ action: FavoriteLocationsListActions[isKnown ? 'edit' : 'add'] })
    }
    const replaced = displaced ?? rival
    if (replaced) {
      this.#displaced.push(replaced)
      await this.#load()
    }
    this.#emitLoaded({ saveFailed: true })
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
    this.#displaced.length = 0
    this.emit(new FavoriteLocationsListStateInitial())
  }

  async #load(): Promise<boolean> {
    const { userId } = preferences
    for (const address of this.#displaced.splice(0)) {
      const { failure } = await this.repository.saveAddress(address)
      if (failure && userId === preferences.userId) this.#displaced.push(address)
    }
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
