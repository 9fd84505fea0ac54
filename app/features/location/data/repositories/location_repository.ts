import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { GeoCodeResponse } from '../models/geo_code_response'
import type { SearchPlaceResponse } from '../models/search_place_response'
import type { ZuviLatLng } from '../models/zuvi_lat_lng'
import { ILocationRemoteSource } from '../sources/location_remote_source'

export abstract class ILocationRepository {
  abstract getAddressInfoFromGeolocation(point: ZuviLatLng): Promise<Result<GeoCodeResponse>>
  abstract searchPlacesByText(query: string): Promise<Result<SearchPlaceResponse>>
  abstract searchPlacesByGeolocationAndDistance(point: ZuviLatLng): Promise<Result<SearchPlaceResponse>>
  abstract isLocationWithinCoverage(point: ZuviLatLng): Promise<Result<boolean>>
}

export class LocationRepositoryImpl implements ILocationRepository {
  constructor(private readonly remoteSource: ILocationRemoteSource) {}

  getAddressInfoFromGeolocation(point: ZuviLatLng): Promise<Result<GeoCodeResponse>> {
    return repositoryGenericFunction(() => this.remoteSource.getAddressInfoFromGeolocation(point))
  }

  searchPlacesByText(query: string): Promise<Result<SearchPlaceResponse>> {
    return repositoryGenericFunction(() => this.remoteSource.searchPlacesByText(query))
  }

  searchPlacesByGeolocationAndDistance(point: ZuviLatLng): Promise<Result<SearchPlaceResponse>> {
    return repositoryGenericFunction(() => this.remoteSource.searchPlacesByGeolocationAndDistance(point))
  }

  isLocationWithinCoverage(point: ZuviLatLng): Promise<Result<boolean>> {
    return repositoryGenericFunction(() => this.remoteSource.isLocationWithinCoverage(point))
  }
}

injector.registerLazySingleton(ILocationRepository, (get) => new LocationRepositoryImpl(get(ILocationRemoteSource)))
