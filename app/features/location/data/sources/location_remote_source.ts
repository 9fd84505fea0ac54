import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { ServerException } from '@/app/core/error/exceptions'
import { HttpClient, HttpRequestError } from '@/app/core/http/http_client'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { GeoCodeResponse } from '../models/geo_code_response'
import { SearchPlaceResponse } from '../models/search_place_response'
import type { ZuviLatLng } from '../models/zuvi_lat_lng'

export abstract class ILocationRemoteSource {
  /** Gives the one address that describes the point best. */
  abstract getAddressInfoFromGeolocation(point: ZuviLatLng): Promise<GeoCodeResponse>
  abstract searchPlacesByText(query: string): Promise<SearchPlaceResponse>
  /** The nearest first. */
  abstract searchPlacesByGeolocationAndDistance(point: ZuviLatLng): Promise<SearchPlaceResponse>
  /** Whether the service delivers there. */
  abstract isLocationWithinCoverage(point: ZuviLatLng): Promise<boolean>
}

/** The kinds of address that say the most about a point. */
const bestTypes = ['route', 'street_address', 'locality']

const textOfPoint = ({ latitude, longitude }: ZuviLatLng) => `${latitude},${longitude}`

export class LocationRemoteSource implements ILocationRemoteSource {
  constructor(
    private readonly httpClient: HttpClient,
    /** A plain client: Google gets no session token, and the requests, which hold our key, are not measured. */
    private readonly googleClient: HttpClient,
  ) {}

  getAddressInfoFromGeolocation(point: ZuviLatLng): Promise<GeoCodeResponse> {
    return serviceGenericFunction(async () => {
      const answer = await this.#askGoogle(AppEndpoints.googleMapsGeocodeApi, { latlng: textOfPoint(point) })
      const { results = [], status } = GeoCodeResponse.fromJson(answer)
      const best = bestTypes.map((type) => results.find(({ types }) => types?.includes(type))).find(Boolean)
      const result = best ?? results[0]
      if (!result || status !== 'OK') throw new Error(`No address: ${status}`)
      return new GeoCodeResponse({ results: [result], status })
    }, 'GET_REVERSE_GEOCODING_BETTER')
  }

  searchPlacesByText(query: string): Promise<SearchPlaceResponse> {
    return this.#searchPlaces(AppEndpoints.googleMapsPlaceTextApi, { query, region: 'pa' })
  }

  searchPlacesByGeolocationAndDistance(point: ZuviLatLng): Promise<SearchPlaceResponse> {
    return this.#searchPlaces(AppEndpoints.googleMapsPlaceApi, { location: textOfPoint(point), rankby: 'distance' })
  }

  isLocationWithinCoverage({ latitude, longitude }: ZuviLatLng): Promise<boolean> {
    const body = { latitude, longitude }
    return serviceGenericFunction(async () => {
      try {
        const { status } = await this.httpClient.send({ method: 'POST', url: AppEndpoints.getCoverage, body })
        return status === 200
      } catch (error) {
        // This is an everyday answer, which nobody has to look into.
        if (error instanceof HttpRequestError && error.response?.status === 400) return false
        throw error
      }
    }, 'VERIFY_COVERAGE')
  }

  async #searchPlaces(url: string, query: Record<string, string>): Promise<SearchPlaceResponse> {
    try {
      return SearchPlaceResponse.fromJson(await this.#askGoogle(url, query))
    } catch {
      throw new ServerException()
    }
  }

  async #askGoogle(url: string, query: Record<string, string>): Promise<unknown> {
    const all = new URLSearchParams({ ...query, key: AppEndpoints.googleMapsKey, language: 'es-419' })
    return (await this.googleClient.send({ url: url + all })).data
  }
}

injector.registerLazySingleton(
  ILocationRemoteSource,
  (get) => new LocationRemoteSource(get(HttpClient), new HttpClient()),
)
