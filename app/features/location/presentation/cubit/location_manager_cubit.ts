import { Cubit } from '@/app/core/cubit/cubit'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import { EnumFavoriteLocationType } from '@/app/features/profile/enums/enum_favorite_location_type'
import { FavoriteLocationsListCubit } from '@/app/features/profile/presentation/cubit/favorite_locations_list_cubit'
import { askUntilThere } from '@/app/utils/calls/ask_until_there'
import { RecentAddress } from '../../data/models/recent_address'
import { defaultPosition, ZuviLatLng } from '../../data/models/zuvi_lat_lng'
import { ILocationRepository } from '../../data/repositories/location_repository'
import { IRecentLocationsRepository } from '../../data/repositories/recent_locations_repository'
import {
  findFirstPosition,
  findPosition,
  findPositionSoon,
  isPositionAllowed,
  longestSearchMs,
  readPosition,
} from '../../utils/find_position'
import { deliveryTo, getBestLocationAddresses } from '../../utils/saved_address_at'
import { selectBestLocation } from '../../utils/select_best_location'
import type { HeldPlace, LocationManagerState } from './location_manager_state'

interface SavingOptions extends Omit<HeldPlace, 'location'> {
  /** Take address, name and instructions of a saved address nearby. */
  compareWithFavorites?: boolean
}

export interface ChosenPlace extends SavingOptions {
  location: ZuviLatLng
  /** Also remembers the place as a recent one, under this address. */
  recentAddress?: string
}

/** What a place takes over from a saved address. */
const taken = ['address', 'homeAddress', 'additionalInstructions'] as const

/** Where the whole app delivers. */
export class LocationManagerCubit extends Cubit<LocationManagerState> {
  constructor(
    private readonly recentLocationsRepository: IRecentLocationsRepository,
    private readonly searchMapRepository: ILocationRepository,
    private readonly favoriteLocations: FavoriteLocationsListCubit,
  ) {
    super({ status: 'initial', place: keptPlace() })
    let known = favoriteLocations.savedAddresses
    favoriteLocations.listen(({ savedAddresses }) => {
      if (savedAddresses === known) return
      known = savedAddresses
      this.compareCachePositionWithFavoriteLocations()
    })
  }

  get place(): HeldPlace {
    return this.state.place
  }
  get location(): ZuviLatLng | undefined {
    return this.place.location
  }
  get address(): string | undefined {
    return this.place.address
  }
  get homeAddress(): string {
    return this.place.homeAddress ?? ''
  }
  get additionalInstructions(): string {
    return this.place.additionalInstructions ?? ''
  }

  /** The app starts: asks for the permission and finds out where the customer is. */
  async init(): Promise<void> {
    if (!preferences.isGuest) void this.favoriteLocations.getAddresses()
    const before = this.location
    // To read the question takes as long as it takes.
    await device.location.requestPermission().catch(() => {})
    if (this.location === before) await this.#goTo(findFirstPosition())
  }

  /** Delivers to where the customer is, who may have to allow the phone to tell. */
  async getCurrentLocation({
    /** The network is back: only what has failed is tried again, without bothering anybody. */
    fromHomeInternetListener = false,
  } = {}): Promise<void> {
    if (fromHomeInternetListener) {
      if (this.state.status !== 'failed' || !(await isPositionAllowed())) return
      this.#tell('loading')
    }
    const position = fromHomeInternetListener ? readPosition() : findPosition()
    await this.#goTo(position)
  }

  /** Where the customer is, to be chosen, or nowhere. */
  async findCustomer(): Promise<HeldPlace> {
    const location = await findPosition()
    return location ? { location, address: await this.#findAddress(location) } : {}
  }

  /** A map begins where the customer is, or else where the app delivers. */
  async getLocationForMap(): Promise<ZuviLatLng> {
    return (await findPositionSoon()) ?? this.location ?? defaultPosition
  }

  /** Takes over what is known of a saved address nearby: orders go to no other. */
  compareCachePositionWithFavoriteLocations(): void {
    const { place } = this
    const saved = this.#savedAt(place)
    // The one that lay there has been deleted or moved.
    if (!saved && place.homeAddress && this.favoriteLocations.savedAddresses)
      return void this.restablishFavoriteAddress()
    if (saved && taken.some((name) => saved[name] !== place[name])) this.#tell('located', saved)
  }

  /** Somebody has signed in, and with them come their addresses. */
  async updateLocationAddressFav(): Promise<void> {
    await this.favoriteLocations.getAddresses()
  }

  /** Before the checkout. */
  updateLocationChekout(): void {
    if (this.favoriteLocations.savedAddresses) this.compareCachePositionWithFavoriteLocations()
    else if (!preferences.isGuest) void this.favoriteLocations.getAddresses()
  }

  /** The saved address on this place is gone, or not for this customer. The place remains, without anybody's door. */
  async restablishFavoriteAddress(): Promise<void> {
    const { location } = this
    if (!location) return
    this.#tell('found', { location })
    await this.savingLocation(location)
  }

  /** Delivers to a place that the customer has chosen. */
  async selectLocation({ location, recentAddress, ...details }: ChosenPlace): Promise<void> {
    await this.savingLocation(location, details)
    const { address: name } = details
    if (name === undefined || recentAddress === undefined) return
    const { other } = EnumFavoriteLocationType
    const recent = new RecentAddress({ name, address: recentAddress, position: location, type: other })
    void this.recentLocationsRepository.addRecentLocation(recent)
  }

  /** Delivers there. The address is looked up unless it is given. */
  async savingLocation(point: ZuviLatLng, options: SavingOptions = {}): Promise<void> {
    const { compareWithFavorites, ...details } = options
    void device.crashReports.setKey('latitude', point.latitude)
    void device.crashReports.setKey('longitude', point.longitude)
    const saved = compareWithFavorites && this.#savedAt({ location: point })
    if (saved) return void this.#tell('located', saved)
    const known = point.equals(this.location) ? this.address : undefined
    const place = this.#tell('found', { ...details, location: point, address: details.address ?? known })

    const address = details.address ?? (await this.#findAddress(point)) ?? known ?? ''
    // Meanwhile the customer may have chosen another place.
    if (this.place !== place) return
    this.#tell('located', { ...place, address })
    void this.#findMissingAddress()
  }

  override forgetCustomer(): void {
    void this.restablishFavoriteAddress()
  }

  /** What the phone finds late still counts, as long as the customer has not chosen a place. */
  async #goTo(position: Promise<ZuviLatLng | undefined>): Promise<void> {
    const before = this.location
    const giveUp = () => {
      if (this.location !== before) return
      this.#tell('failed')
      // Where the app has delivered so far it goes on, and the address that its last run has missed is looked up.
      const { location, address } = this
      if (location && address === undefined) void this.savingLocation(location, { compareWithFavorites: true })
      else if (location) this.#tell('located', this.place, false)
    }
    const timer = setTimeout(giveUp, longestSearchMs)
    const point = await position.catch(() => undefined)
    clearTimeout(timer)
    if (!point) giveUp()
    else if (this.location === before) await this.savingLocation(point, { compareWithFavorites: true })
  }

  #savedAt({ location, homeAddress }: HeldPlace): HeldPlace | undefined {
    const { savedAddresses = [] } = this.favoriteLocations
    const saved = location && getBestLocationAddresses(location, savedAddresses, homeAddress)
    return saved && { ...deliveryTo(saved), location }
  }

  async #findAddress(point: ZuviLatLng): Promise<string | undefined> {
    const { value } = await this.searchMapRepository.getAddressInfoFromGeolocation(point)
    return value && selectBestLocation(value)
  }

  /** Shops need only the point, so the address may come later. Orders can't do without it. */
  readonly #findMissingAddress = askUntilThere(
    () => this.address !== '',
    async () => {
      const { place } = this
      const address = place.location && (await this.#findAddress(place.location))
      if (address && this.place === place) this.#tell('located', { ...place, address }, false)
    },
  )

  /** Tells what has become of the place, or which other one there is. */
  #tell(status: LocationManagerState['status'], place = this.place, shouldGetFare = true): HeldPlace {
    this.emit({ status, place, shouldGetFare })
    return place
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
    ),
)
