import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { ZuviLatLng } from '../../data/models/zuvi_lat_lng'
import { ILocationRepository } from '../../data/repositories/location_repository'
import { selectBestLocation } from '../../utils/select_best_location'

/** The address of the point under the pin of a map, as long as one is known. */
export class ReverseGeoCodeCubit extends Cubit<string | undefined> {
  constructor(private readonly repository: ILocationRepository) {
    super(undefined)
  }

  /** Resolves when the state tells the outcome. */
  async getAddressInfoFromGeolocation(point: ZuviLatLng): Promise<void> {
    this.emit(undefined)
    const { value } = await this.repository.getAddressInfoFromGeolocation(point)
    this.emit(value && selectBestLocation(value))
  }
}

injector.registerFactory(ReverseGeoCodeCubit, (get) => new ReverseGeoCodeCubit(get(ILocationRepository)))
