import type { EnumFavoriteLocationType } from '@/app/features/profile/enums/enum_favorite_location_type'
import type { ZuviLatLng } from './zuvi_lat_lng'

/** A saved address while the customer fills in its form, page by page. */
export interface FavoriteLocationModel {
  /** Only of an address that is saved already. */
  readonly id?: string
  readonly adressName?: string
  /** What the customer calls it. */
  readonly labelAdress?: string
  readonly position?: ZuviLatLng
  readonly building?: string
  readonly referencePoint?: string
  readonly aditionalInstructions?: string
  readonly locationType?: EnumFavoriteLocationType
}
