import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { ZuviLatLng } from '../../data/models/zuvi_lat_lng'
import { ILocationRepository } from '../../data/repositories/location_repository'
import {
  ReverseGeoCodeStateError,
  ReverseGeoCodeStateErrorEmpty,
  ReverseGeoCodeStateInitial,
  ReverseGeoCodeStateLoaded,
  ReverseGeoCodeStateLoading,
  type ReverseGeoCodeState,
} from './reverse_geo_code_state'

/** The address of the point under the pin of a map. */
export class ReverseGeoCodeCubit extends Cubit<ReverseGeoCodeState> {
  constructor(private readonly repository: ILocationRepository) {
    super(new ReverseGeoCodeStateInitial())
  }

  /** Resolves when the state tells the outcome. */
  async getAddressInfoFromGeolocation(point: ZuviLatLng): Promise<void> {
    this.emit(new ReverseGeoCodeStateLoading())
    const { failure, value } = await this.repository.getAddressInfoFromGeolocation(point)
    if (failure) this.emit(new ReverseGeoCodeStateError())
    else this.emit(value.status === 'OK' ? new ReverseGeoCodeStateLoaded(value) : new ReverseGeoCodeStateErrorEmpty())
  }

  setInitial(): void {
    this.emit(new ReverseGeoCodeStateInitial())
  }
}

injector.registerFactory(ReverseGeoCodeCubit, (get) => new ReverseGeoCodeCubit(get(ILocationRepository)))
