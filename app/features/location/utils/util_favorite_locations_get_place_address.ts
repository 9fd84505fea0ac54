import type { ZuviLatLng } from '../data/models/zuvi_lat_lng'
import type { ReverseGeoCodeCubit } from '../presentation/cubit/reverse_geo_code_cubit'
import type { SearchMapCubit } from '../presentation/cubit/search_map_cubit'
import { haversineDistance } from './haversine_distance'

/** Words that no customer would call an address. */
const unusable = /\+|Unnamed|-/

/** The place that lies there, by what was last searched nearby, and its address. Either can be missing. */
export async function utilFavoriteLocationsGetPlaceAddress(
  searchMap: SearchMapCubit,
  reverseGeoCode: ReverseGeoCodeCubit,
  position: ZuviLatLng,
): Promise<[name?: string, address?: string]> {
  const [nearest] = searchMap.state.results
  const isThere = nearest?.position && haversineDistance(position, nearest.position) < 100
  const { name, vicinity } = isThere ? nearest : {}
  if (vicinity !== undefined && !unusable.test(vicinity)) return [name, vicinity]

  await reverseGeoCode.getAddressInfoFromGeolocation(position)
  return [name, reverseGeoCode.state]
}
