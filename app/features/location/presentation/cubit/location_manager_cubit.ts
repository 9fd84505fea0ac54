import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import { EnumFavoriteLocationType } from '@/app/features/profile/enums/enum_favorite_location_type'
import { FavoriteLocationsListCubit } from '@/app/features/profile/presentation/cubit/favorite_locations_list_cubit'
import { InternetCubit } from '@/app/shared/presentation/cubit/internet_cubit'
import { GrowingPauses } from '@/app/utils/time/growing_pauses'
import { wait } from '@/app/utils/time/wait'
import { RecentAddress } from '../../data/models/recent_address'
import { ZuviLatLng } from '../../data/models/zuvi_lat_lng'
import { ILocationRepository } from '../../data/repositories/location_repository'
import { IRecentLocationsRepository } from '../../data/repositories/recent_locations_repository'
import { getFullAddress, utilTranslateAddressAlias } from '../../utils/address_texts'
import { getBestLocationAddresses, isFavAddresses } from '../../utils/saved_address_at'
import type { HeldPlace, LocationManagerState } from './location_manager_state'
import { LocationMixin, type SavingOptions } from './location_mixin'

interface ChosenPlace {
  location: ZuviLatLng
  address: string
  homeAddress?: string
  additionalInstructions?: string
  /** Also remembers the place as a recent one, under this address. */
  recentAddress?: string
}

/** Where the whole app delivers. */
export class LocationManagerCubit extends LocationMixin {
  constructor(
    private readonly recentLocationsRepository: IRecentLocationsRepository,
    searchMapRepository: ILocationRepository,
    private readonly favoriteLocations: FavoriteLocationsListCubit,
    private readonly pauses: GrowingPauses,
  ) {
    super(searchMapRepository, keptPlace())
  }

  /** The app starts: asks for the permission and finds out where the customer is. */
  async init(): Promise<void> {
    if (preferences.isGuest) await this.initiLocation()
    else {
      await Promise.all([this.favoriteLocations.getAddresses(), this.initiLocation()])
      await wait(250)
      void this.compareCachePositionWithFavoriteLocations()
    }
  }

  override async compareCachePositionWithFavoriteLocations({
    executeGetAddress = false,
    shouldGetFare = true,
  }: Pick<SavingOptions, 'executeGetAddress' | 'shouldGetFare'> = {}): Promise<void> {
    if (this.location && executeGetAddress) await this.favoriteLocations.getAddresses()
    const { location, place } = this
    if (!location) return
    const { savedAddresses } = this.favoriteLocations
    const saved = getBestLocationAddresses(location, savedAddresses ?? [])
    // The saved address that lay there has been deleted or moved.
    if (savedAddresses && !saved && place.homeAddress !== undefined) return this.restablishFavoriteAddress()
    if (!saved) return void this.tell('located', place, shouldGetFare)
    const address = getFullAddress(saved)
    const { alias, additionalInstructions } = saved
    const homeAddress = utilTranslateAddressAlias(alias)
    this.tell('located', { location, address, homeAddress, additionalInstructions }, shouldGetFare)
  }

  /** Somebody has signed in, and with them come their addresses. */
  async updateLocationAddressFav(): Promise<void> {
    await this.favoriteLocations.getAddresses()
    void this.compareCachePositionWithFavoriteLocations()
  }

  /** Before the checkout: takes over what is known of a saved address nearby. */
  updateLocationChekout(): void {
    if (isFavAddresses(this.location, this.favoriteLocations.savedAddresses)) return
    void this.compareCachePositionWithFavoriteLocations()
  }

  /** The saved address on this place is gone, or not for this customer. The place remains, without anybody's door. */
  async restablishFavoriteAddress(): Promise<void> {
    const { location } = this
    if (!location) return
    this.tell('found', { location })
    await this.savingLocation(location)
  }

  override async savingLocation(point: ZuviLatLng, options?: SavingOptions): Promise<void> {
    await super.savingLocation(point, options)
    void this.#findMissingAddress()
  }

  /** Shops need only the point, so the address may come later. Orders can't do without it. */
  async #findMissingAddress(): Promise<void> {
    const { place } = this
    while (place.location && place.address === '') {
      await this.pauses.next()
      if (this.place !== place) return
      const address = await this.findAddress(place.location)
      if (this.place !== place) return
      if (!address) continue
      this.tell('found', { ...place, address })
      return this.compareCachePositionWithFavoriteLocations({ shouldGetFare: false })
    }
  }

  override forgetCustomer(): void {
    void this.restablishFavoriteAddress()
  }

  async selectLocation({ location, recentAddress, ...details }: ChosenPlace): Promise<void> {
    await this.savingLocation(location, details)
    if (recentAddress === undefined) return
    const { other } = EnumFavoriteLocationType
    const recent = new RecentAddress({ name: details.address, address: recentAddress, position: location, type: other })
    void this.recentLocationsRepository.addRecentLocation(recent)
  }

  /** Where the app has delivered so far it goes on. */
  protected override tellNoPosition(): void {
    super.tellNoPosition()
    if (this.location) this.tell('located', this.place, false)
  }

  /** The place outlives the app's run. */
  protected override emit(state: LocationManagerState): void {
    const { location, address = '' } = state.place
    if (state.place !== this.place)
      void preferences.set({ latitude: location?.latitude, longitude: location?.longitude, address })
    super.emit(state)
  }
}

/** The place of the app's last run. */
function keptPlace(): HeldPlace {
  const { latitude, longitude, address } = preferences
  if (latitude === undefined || longitude === undefined) return {}
  return { location: new ZuviLatLng({ latitude, longitude }), address: address || undefined }
}

injector.registerLazySingleton(
  LocationManagerCubit,
  (get) =>
    new LocationManagerCubit(
      get(IRecentLocationsRepository),
      get(ILocationRepository),
      get(FavoriteLocationsListCubit),
      new GrowingPauses(get(InternetCubit)),
    ),
)
