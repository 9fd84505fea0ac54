import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import type { LocationAndAddress } from '@/app/features/location/data/models/location_and_address'
import { defaultPosition, type ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { letterOfStop } from '@/app/features/location/utils/util_step'
import { RouteMapCubit } from '../presentation/cubit/route_map_cubit'
import { utilSetLatLong } from './util_set_lat_long'

/** Has the customer choose the next stop. A route that has two already is shown instead, unless it is to grow. */
export async function mapRouteRouter({ newRoute = false } = {}): Promise<void> {
  const route = injector.get(RouteMapCubit)
  route.verifyEdit()
  const { routes, routeEditing } = route.state
  // A stop that was left half written, such as for a link, is completed first.
  if (routeEditing || (routes.length > 1 && !newRoute)) return backToStops()
  completeStop(await pickOnMap(letterOfStop(routes.length)))
}

/** Shows the stops of the errand, with nothing but the home page under them. */
export function backToStops(): void {
  ZuviRouter.popUntil('/home')
  void ZuviRouter.router.push('/map_routes/map-routes')
}

/** Makes a place that was chosen the next stop. */
export function completeStop(place: LocationAndAddress | undefined): void {
  if (!place) return
  injector.get(RouteMapCubit).addRoute(place)
  void ZuviRouter.router.push('/map_routes/map-routes-edit')
}

/** The map begins where the app delivers, unless told otherwise. */
export const pickOnMap = (letter: string, position?: ZuviLatLng) =>
  choose(`/map_routes/courier-map-location-selector?${pointQuery(letter, position)}`)

/** With `totalpop`, the search lies over the map and leads back there. */
export const searchPlace = (
  letter: string,
  { position, totalpop = 0 }: { position?: ZuviLatLng; totalpop?: 0 | 1 } = {},
) => choose(`/map_routes/map-routes-search?${pointQuery(letter, position)}&totalpop=${totalpop}`)

const choose = (page: string) => ZuviRouter.router.push(page) as Promise<LocationAndAddress | undefined>

function pointQuery(letter: string, position = injector.get(LocationManagerCubit).location ?? defaultPosition): string {
  return `letter=${letter}&${utilSetLatLong(position)}`
}
