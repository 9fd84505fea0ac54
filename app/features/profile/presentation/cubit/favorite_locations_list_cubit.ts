import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { mayHaveHappened, NoInternetFailure, type Failures } from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import type { CustomerAddress } from '@/app/features/location/data/models/customer_address'
import { IFavoritesLocationsRepository } from '@/app/features/location/data/repositories/favorites_locations_repository'
import { askUntilThere } from '@/app/utils/calls/ask_until_there'
import { lookUp } from '@/app/utils/calls/look_up'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { EnumFavoriteLocationType } from '../../enums/enum_favorite_location_type'
import { FavoriteLocationsListState, type ChangeFailure } from './favorite_locations_list_state'

const { home, work, recent, other } = EnumFavoriteLocationType
const weights = { [home]: 0, [work]: 1, [recent]: 2, [other]: 2 }

const initial = new FavoriteLocationsListState({ status: 'initial' })

const refusalOf = (failure: Failures): ChangeFailure => (failure instanceof NoInternetFailure ? 'offline' : 'failed')

/** The addresses that the customer has saved: at most one home, one work, and any number of others. */
export class FavoriteLocationsListCubit extends Cubit<FavoriteLocationsListState> {
  constructor(private readonly repository: IFavoritesLocationsRepository) {
    super(initial)
  }

  get savedAddresses(): readonly CustomerAddress[] | undefined {
    return this.state.savedAddresses
  }

  /** Those that are known stay in sight meanwhile. */
  async getAddresses(): Promise<void> {
    // Whatever changes an address also loads them.
    if (this.state.status === 'loading') return
    if (!this.savedAddresses) this.#change({ status: 'loading' })
    await this.#fetch()
    void this.#askAgain()
  }

  /** Orders go only to addresses that are known. */
  readonly #askAgain = askUntilThere(
    () => this.savedAddresses !== undefined || preferences.isGuest,
    // Whatever changes an address also loads them, and its outcome is waited for.
    async () => this.state.status !== 'loading' && this.#fetch(),
  )

  async #fetch(): Promise<void> {
    const isNewest = this.newest()
    const lists = await this.#load()
    if (isNewest()) this.#change(lists ? { status: 'loaded', ...lists } : { status: 'failed' })
  }

  /** With `override`, the address replaces the customer's other home or work. */
  async saveOrUpdateAddresses(address: CustomerAddress, { override = false } = {}): Promise<void> {
    const isNewest = this.newest()
    this.#change({ status: 'loading' })
    const { savedAddresses = [] } = this
    const isKnown = savedAddresses.some(({ id }) => id === address.id)
    const rival = savedAddresses.find(({ id, type }) => type !== other && type === address.type && id !== address.id)
    if (rival && !override) return this.#change({ status: 'loaded', refusal: 'override' })

    const { failure } = await (rival ? this.#replace(rival, address, isKnown) : this.#save(address, isKnown))
    // What is saved is saved, even if the answer was lost or the list cannot be loaded now.
    const lists = await lookUp(this.#load())
    const { id, createdAt } = address
    const isListed = lists?.savedAddresses.some((saved) => saved.copyWith({ id, createdAt }).equals(address))
    const isSaved = !failure || (mayHaveHappened(failure) && isListed)
    const outcome = isSaved ? ({ action: isKnown ? 'edit' : 'add' } as const) : { refusal: refusalOf(failure) }
    if (isNewest()) this.#change({ status: 'loaded', ...lists, ...outcome })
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
    const isNewest = this.newest()
    this.#change({ status: 'loading' })
    const { failure } = await this.repository.deleteAddress(address)
    // It may be gone all the same, or have been before.
    const lists = failure && (await lookUp(this.#load()))
    if (!isNewest()) return
    const { savedAddresses = [] } = lists ?? this
    const others = savedAddresses.filter(({ id }) => id !== address.id)
    const isGone = !failure || (lists && others.length === savedAddresses.length)
    const outcome = isGone ? ({ savedAddresses: others, action: 'delete' } as const) : { refusal: refusalOf(failure) }
    this.#change({ status: 'loaded', ...outcome })
  }

  override forgetCustomer(): void {
    this.newest()
    this.emit(initial)
  }

  async #load() {
    const { value } = await this.repository.getAddresses()
    const sorted = value?.toSorted((a, b) => weights[a.type] - weights[b.type])
    return (
      sorted && {
        savedAddresses: sorted.filter(({ type }) => type !== recent),
        recentAddresses: sorted.filter(({ type }) => type === recent),
      }
    )
  }

  #change(changes: Partial<FavoriteLocationsListState>): void {
    this.emit(this.state.copyWith({ action: undefined, refusal: undefined, ...changes }))
  }
}

injector.registerLazySingleton(
  FavoriteLocationsListCubit,
  (get) => new FavoriteLocationsListCubit(get(IFavoritesLocationsRepository)),
)
