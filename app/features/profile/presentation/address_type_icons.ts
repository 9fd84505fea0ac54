import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { EnumFavoriteLocationType } from '../enums/enum_favorite_location_type'

const { home, work, recent, other } = EnumFavoriteLocationType

/** What stands for the kinds of saved addresses. */
export const addressTypeIcons = {
  [home]: AppIcons.house,
  [work]: AppIcons.briefcase,
  [recent]: AppIcons.mapPinStar,
  [other]: AppIcons.mapPinStar,
}
