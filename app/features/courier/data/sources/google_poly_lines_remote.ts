import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { ServerException } from '@/app/core/error/exceptions'
import { HttpClient } from '@/app/core/http/http_client'
import { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { decodePolyline } from '@/app/features/location/utils/decode_polyline'
import { decimal } from '../../utils/util_set_lat_long'
import { Directions } from '../models/directions'
import type { PolyLinesResponse } from '../models/poly_lines_response'
import type { RouteMapModel } from '../models/route_map_model'

interface WayOptions {
  /** Put the stops after the first in the order in which the way is shortest. */
  optimize: boolean
  /** Back to the first stop in the end. */
  roundTrip: boolean
}

export abstract class IPolyLinesRemote {
  /** There must be two stops at least. */
  abstract getPolylinesRemote(routes: readonly RouteMapModel[], options: WayOptions): Promise<PolyLinesResponse>
}

export class GooglePolyLinesRemote implements IPolyLinesRemote {
  constructor(private readonly httpClient: HttpClient) {}

  async getPolylinesRemote(
    routes: readonly RouteMapModel[],
    { optimize, roundTrip }: WayOptions,
  ): Promise<PolyLinesResponse> {
    const points = routes.map(({ position: { latitude, longitude } }) => `${decimal(latitude)},${decimal(longitude)}`)
    const [origin = '', ...others] = points
    // Which stop is best as the last one shows only on the way back, which then does not count.
    const destination = optimize || roundTrip ? origin : others.pop()!
    const waypoints = [...(optimize ? ['optimize:true'] : []), ...others].join('|')
    try {
      const { data } = await this.httpClient.send({
        url: AppEndpoints.googleMapsDirectionsApi,
        query: {
          origin,
          destination,
          ...(waypoints && { waypoints }),
          mode: 'DRIVING',
          avoid: 'tolls|highways',
          key: AppEndpoints.googleMapsKey,
        },
      })
      return readWay(Directions.fromJson(data), optimize && !roundTrip)
    } catch {
      // What has failed would tell the key.
      throw new ServerException()
    }
  }
}

function readWay({ status, routes: [way] }: Directions, dropWayBack: boolean): PolyLinesResponse {
  if (status !== 'OK' || !way || way.legs.length === 0) throw new Error(`No way: ${status}`)
  const legs = dropWayBack ? way.legs.slice(0, -1) : way.legs
  const points = legs
    .flatMap(({ steps }) => steps)
    .flatMap(({ polyline }) => decodePolyline(polyline.points))
    .map(([latitude, longitude]) => new ZuviLatLng({ latitude, longitude }))
  return {
    polylines: [{ id: 'Ruta Total', color: '#00c4b3', points }],
    totalDistance: legs.reduce((sum, { distance }) => sum + distance.value, 0),
    totalDuration: legs.reduce((sum, { duration }) => sum + duration.value, 0),
    waypointOrder: way.waypointOrder,
    legs: legs.map(({ distance, duration, steps }) => ({
      distance: decimal(distance.value),
      duration: decimal(duration.value),
      polylines: steps.map(({ polyline }) => polyline.points),
    })),
  }
}

// A plain client: Google gets no session token, and the requests, which hold our key, are not measured.
injector.registerLazySingleton(IPolyLinesRemote, () => new GooglePolyLinesRemote(new HttpClient()))
