import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import type { CustomerAddress } from '@/app/features/location/data/models/customer_address'
import { IFavoritesLocationsRepository } from '@/app/features/location/data/repositories/favorites_locations_repository'
import { askUntilThere } from '@/app/utils/calls/ask_until_there'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { EnumFavoriteLocationType } from '../../enums/enum_favorite_location_type'
import { FavoriteLocationsListState, type FavoriteLocationsListActions } from './favorite_locations_list_state'

const { home, work, recent, other } = EnumFavoriteLocationType
const weights = { [home]: 0, [work]: 1, [recent]: 2, [other]: 2 }

const initial = new FavoriteLocationsListState({ status: 'initial' })

/** The addresses that the customer has saved: at most one home, one work, and any number of others. */
export class FavoriteLocationsListCubit extends Cubit<FavoriteLocationsListState> {
  /** Whoever waits for the list may use any answer, but no longer one for a customer who has left. */
  #isForCustomer = this.newest()

  constructor(private readonly repository: IFavoritesLocationsRepository) {
    super(initial)
  }

  get savedAddresses(): readonly CustomerAddress[] | undefined {
    return this.state.savedAddresses
  }

  async getAddresses(): Promise<void> {
    if (!this.savedAddresses) this.#change({ status: 'loading' })
    await this.fetchAddresses()
    void this.#askAgain()
  }

  /** Orders go only to addresses that are known. */
  readonly #askAgain = askUntilThere(
    () => this.savedAddresses !== undefined || preferences.isGuest,
    () => this.fetchAddresses(),
  )

  async fetchAddresses({ action }: { action?: FavoriteLocationsListActions } = {}): Promise<void> {
    const lists = await this.#load()
    this.#change(lists ? { status: 'loaded', ...lists, action } : { status: 'failed' })
  }

  /** With `override`, the address replaces the customer's other home or work. */
  async saveOrUpdateAddresses(address: CustomerAddress, { override = false } = {}): Promise<void> {
    this.#change({ status: 'loading' })
    const { savedAddresses = [] } = this
    const isKnown = savedAddresses.some(({ id }) => id === address.id)
    const rival = savedAddresses.find(({ id, type }) => type !== other && type === address.type && id !== address.id)
    if (rival && !override) return this.#change({ status: 'loaded', refusal: 'override' })

    const { failure } = await (rival ? this.#replace(rival, address, isKnown) : this.#save(address, isKnown))
    // What is saved is saved, even if the list cannot be loaded now.
    const lists = await this.#load()
    this.#change({
      status: 'loaded',
      ...lists,
      ...(failure ? { refusal: 'failed' } : { action: isKnown ? 'edit' : 'add' }),
    })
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
    this.#change({ status: 'loading' })
    const { failure } = await this.repository.deleteAddress(address)
    if (failure) return this.#change({ status: 'failed' })
    this.#change({ savedAddresses: this.savedAddresses?.filter(({ id }) => id !== address.id) })
    void this.fetchAddresses({ action: 'delete' })
  }

  override forgetCustomer(): void {
    this.#isForCustomer = this.newest()
    this.emit(initial)
  }

  async #load(): Promise<Pick<FavoriteLocationsListState, 'savedAddresses' | 'recentAddresses'> | undefined> {
    const isForCustomer = this.#isForCustomer
    const { value } = await this.repository.getAddresses()
    if (!value || !isForCustomer()) return undefined
    const sorted = value.toSorted((a, b) => weights[a.type] - weights[b.type])
    return {
      savedAddresses: sorted.filter(({ type }) => type !== recent),
      recentAddresses: sorted.filter(({ type }) => type === recent),
    }
  }

  #change(changes: Partial<FavoriteLocationsListState>): void {
    this.emit(this.state.copyWith({ action: undefined, refusal: undefined, ...changes }))
  }
}

injector.registerLazySingleton(
  FavoriteLocationsListCubit,
  (get) => new FavoriteLocationsListCubit(get(IFavoritesLocationsRepository)),
)
