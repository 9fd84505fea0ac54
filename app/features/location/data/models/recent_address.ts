import { record } from '@/app/core/model/value'
import type { EnumFavoriteLocationType } from '@/app/features/profile/enums/enum_favorite_location_type'
import type { ZuviLatLng } from './zuvi_lat_lng'

interface Fields {
  name: string
  address: string
  position: ZuviLatLng
  type: EnumFavoriteLocationType
}

/** A place that was chosen in the search. */
export class RecentAddress extends record<Fields>() {}
