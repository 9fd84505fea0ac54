import { Cubit } from '@/app/core/cubit/cubit'
import { device } from '@/app/core/device/device'
import { coverWhile } from '@/app/shared/presentation/widgets/overlay/cover_while'
import { wait } from '@/app/utils/time/wait'
import { ZuviLatLng } from '../../data/models/zuvi_lat_lng'
import type { ILocationRepository } from '../../data/repositories/location_repository'
import { selectBestLocation } from '../../utils/select_best_location'
import type { HeldPlace, LocationManagerState } from './location_manager_state'

export interface SavingOptions extends Omit<HeldPlace, 'location'> {
  /** Take address, name and instructions of a saved address nearby. */
  compareWithFavorites?: boolean
  /** Load the saved addresses anew before that. */
  executeGetAddress?: boolean
  /** Have the checkout ask for a new fare. */
  shouldGetFare?: boolean
}

interface ReadingOptions extends Pick<SavingOptions, 'compareWithFavorites'> {
  /** The position is where a map begins. */
  forMap?: boolean
}

/** How long the phone may look for its position before the customer is asked to choose a place. */
const longestSearchMs = 10_000

/** An answer within this time came from the phone and not from the customer: it has refused for good. */
const fastestAnswerMs = 500

/** Finds out where the customer is and keeps the place. */
export abstract class LocationMixin extends Cubit<LocationManagerState> {
  /** The customer was sent to the phone's settings and has not come back yet. */
  openedSettings = false
  isServiceEnabled = false
  isPermissionGranted = false
  /** The first position has been read. From then on the screen is covered while another one is. */
  started = false
  /** Lasts as long as the screen is covered, while the position is read. */
  #covered: Promise<void> | undefined
  #uncover = () => {}
  #isReviewing = false

  constructor(
    private readonly searchMapRepository: ILocationRepository,
    place: HeldPlace = {},
  ) {
    super({ status: 'initial', place })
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

  /** Matches the point with the saved addresses and emits what comes of it. */
  abstract compareCachePositionWithFavoriteLocations(
    options?: Pick<SavingOptions, 'executeGetAddress' | 'shouldGetFare'>,
  ): Promise<void>

  /** A page begins, at the place that is held or another. */
  setInitial(place = this.place): void {
    this.emit({ status: 'initial', place })
  }

  /** Asks for the permission and reads the first position. */
  async initiLocation(): Promise<void> {
    this.isServiceEnabled = true
    await device.location.requestPermission()
    // Without it, reading fails.
    this.isPermissionGranted = true
    await this.#getLocation({ isFirst: true })
    this.started = true
  }

  /** Goes to where the customer is, or leads to what is missing for that. */
  async getCurrentLocation({
    executeAwaitFromDeeplink = false,
    executeCompareCachePositionWithFavoriteLocations: compareWithFavorites = true,
    /** The network is back: only what has failed is tried again. */
    fromHomeInternetListener = false,
  } = {}): Promise<void> {
    await this.#checkService()
    await this.verifyPermissions()
    const isAllowed = this.isServiceEnabled && this.isPermissionGranted
    // Nobody is led to the phone's settings because the network is back.
    if (fromHomeInternetListener && !(isAllowed && this.state.status === 'failed')) return
    let running: Promise<void>
    if (!isAllowed) {
      running = this.#activateLocation({ compareWithFavorites })
    } else {
      if (fromHomeInternetListener) this.tell('loading')
      running = this.getRealLocation({ compareWithFavorites })
      this.started = true
    }
    if (executeAwaitFromDeeplink) await running
  }

  /** Goes on where the phone's settings were opened, if the customer has changed something there. */
  async reviewConfiguration({ compareWithFavorites = true } = {}): Promise<void> {
    this.openedSettings = false
    if (this.#isReviewing) return
    const { isServiceEnabled, isPermissionGranted } = this
    this.#isReviewing = true
    await this.#checkService()
    await this.verifyPermissions()
    const hasImproved =
      (!isServiceEnabled && this.isServiceEnabled) || (!isPermissionGranted && this.isPermissionGranted)
    if (hasImproved) await this.#activateLocation({ compareWithFavorites })
    this.#isReviewing = false
  }

  async verifyPermissions(): Promise<void> {
    this.isPermissionGranted = await device.location.isPermissionGranted()
  }

  /** Makes a point the holder's. Its address is looked up unless it is given. */
  async savingLocation(point: ZuviLatLng, options: SavingOptions = {}): Promise<void> {
    const { compareWithFavorites, executeGetAddress, shouldGetFare, ...details } = options
    const known = point.equals(this.location) ? this.address : undefined
    const place = this.tell('found', { ...details, location: point, address: details.address ?? known })
    void device.crashReports.setKey('latitude', point.latitude)
    void device.crashReports.setKey('longitude', point.longitude)

    const address = details.address ?? (await this.findAddress(point)) ?? known ?? ''
    // Whoever hears of the place may leave the page, and must not take the overlay for one.
    await this.uncover()
    // Meanwhile the customer may have chosen another place.
    if (this.place !== place) return
    this.tell(compareWithFavorites ? 'found' : 'located', { ...place, address }, shouldGetFare)
    if (compareWithFavorites) void this.compareCachePositionWithFavoriteLocations({ executeGetAddress, shouldGetFare })
  }

  /** Tells what has become of the place, or which other one there is. */
  protected tell(status: LocationManagerState['status'], place = this.place, shouldGetFare = true): HeldPlace {
    this.emit({ status, place, shouldGetFare })
    return place
  }

  protected async findAddress(point: ZuviLatLng): Promise<string | undefined> {
    const { value } = await this.searchMapRepository.getAddressInfoFromGeolocation(point)
    return value && selectBestLocation(value)
  }

  /** Reads the position if that is allowed, and asks once more if not. */
  protected async getRealLocation(options: ReadingOptions): Promise<void> {
    if (!this.isPermissionGranted) {
      await device.location.requestPermission()
      await this.verifyPermissions()
    }
    if (this.isPermissionGranted && this.isServiceEnabled) await this.#getLocation(options)
    else this.tellNoPosition()
  }

  async #getLocation({ isFirst, forMap, ...options }: ReadingOptions & { isFirst?: boolean }): Promise<void> {
    const before = this.place
    if (this.started) this.#covered ??= coverWhile(new Promise<void>((resolve) => (this.#uncover = resolve)))
    const giveUp = async () => {
      await this.uncover()
      if (this.place === before) this.tellNoPosition()
    }
    // What the phone finds even later still counts, as long as the customer has not chosen a place.
    const timer = setTimeout(() => void giveUp(), longestSearchMs)
    try {
      const point = new ZuviLatLng(await readPosition({ isLastEnough: isFirst }))
      clearTimeout(timer)
      if (this.place !== before) return
      // What lies there is looked up when the customer has moved the map.
      if (forMap) return void this.tell('for_map', { location: point, address: '' })
      await this.savingLocation(point, options)
    } catch {
      clearTimeout(timer)
      await giveUp()
    } finally {
      await this.uncover()
    }
  }

  protected tellNoPosition(): void {
    this.tell('failed')
  }

  protected async uncover(): Promise<void> {
    this.#uncover()
    await this.#covered
    this.#covered = undefined
  }

  /** Leads the customer to what is missing: the service, or the permission. */
  async #activateLocation(options: Pick<SavingOptions, 'compareWithFavorites'>): Promise<void> {
    if (!this.isServiceEnabled) {
      this.openedSettings = true
      await device.location.openLocationSettings()
      await this.#checkService()
      await this.verifyPermissions()
      if (!this.isServiceEnabled || !this.isPermissionGranted) return
    } else if (!this.isPermissionGranted) {
      const asked = performance.now()
      const answer = await device.location.requestPermission()
      if (answer !== 'granted' && performance.now() - asked < fastestAnswerMs) {
        await wait(fastestAnswerMs)
        this.openedSettings = true
        return device.location.openAppSettings()
      }
    }
    await this.getRealLocation(options)
  }

  async #checkService(): Promise<void> {
    this.isServiceEnabled = await device.location.isServiceEnabled()
  }
}

/** At the start the last known position will do, which is there at once. Whoever asks for the present one gets it. */
async function readPosition({ isLastEnough = false }) {
  const last = isLastEnough ? await device.location.getLastKnownPosition() : undefined
  const current = device.location.getCurrentPosition()
  if (!last) return current
  // The phone has looked for it, and knows it at the next start.
  current.catch(() => {})
  return last
}
