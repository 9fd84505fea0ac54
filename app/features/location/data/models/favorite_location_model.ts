import { record } from '@/app/core/model/value'
import type { EnumFavoriteLocationType } from '@/app/features/profile/enums/enum_favorite_location_type'
import type { ZuviLatLng } from './zuvi_lat_lng'

export interface FavoriteLocationFields {
  /** Only of an address that is saved already. */
  id?: string
  adressName?: string
  /** What the customer calls it. */
  labelAdress?: string
  position?: ZuviLatLng
  building?: string
  referencePoint?: string
  aditionalInstructions?: string
  locationType?: EnumFavoriteLocationType
}

/** A saved address while the customer fills in its form, page by page. */
export class FavoriteLocationModel extends record<FavoriteLocationFields>() {}
