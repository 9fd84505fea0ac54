import { device } from '@/app/core/device/device'
import { wait } from '@/app/utils/time/wait'
import { defaultPosition } from '../../data/models/zuvi_lat_lng'
import type { ILocationRepository } from '../../data/repositories/location_repository'
import type { LocationManagerCubit } from './location_manager_cubit'
import { LocationMixin } from './location_mixin'

/** How long a map may wait for the phone to find its position. */
const longestWaitMs = 1000

/** Holds the place of a page with a map, which nothing is delivered to yet. */
export abstract class GetLocationForMapMixion extends LocationMixin {
  constructor(
    searchMapRepository: ILocationRepository,
    protected readonly locationManager: LocationManagerCubit,
  ) {
    super(searchMapRepository)
  }

  /** Begins where the customer is, or else where the app delivers. */
  async getLocationForMap(): Promise<void> {
    this.isServiceEnabled = await device.location.isServiceEnabled()
    await this.verifyPermissions()
    if (this.isServiceEnabled && this.isPermissionGranted) {
      await Promise.race([this.getRealLocation({ forMap: true }), wait(longestWaitMs)])
      if (this.state.status === 'for_map') return
      await this.uncover()
    }

    const { location = defaultPosition, address = '' } = this.locationManager
    this.tell('for_map', { location, address })
  }
}
