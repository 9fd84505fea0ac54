import { translate } from '@/app/core/localization/translate'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { EnumFavoriteLocationType } from '../enums/enum_favorite_location_type'

const { home, work, recent, other } = EnumFavoriteLocationType

/** What customers see of the kinds of saved addresses. */
export const favoriteLocationTypes = {
  [home]: { name: translate('favorites_locations_home'), icon: AppIcons.house },
  [work]: { name: translate('favorites_locations_work'), icon: AppIcons.briefcase },
  [recent]: { name: translate('favorites_locations_recent'), icon: AppIcons.mapPinStar },
  [other]: { name: translate('favorites_locations_otros'), icon: AppIcons.mapPinStar },
}
