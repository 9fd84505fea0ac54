import { useCubit } from '@/app/core/cubit/cubit_hooks'
import type { Type } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { FavoriteLocationFormCubit } from '@/app/features/profile/presentation/cubit/favorite_location_form_cubit'
import { FavoriteLocationModel } from '../data/models/favorite_location_model'
import type { LocationSearchResult } from '../data/models/search_place_response'
import type { ZuviLatLng } from '../data/models/zuvi_lat_lng'
import { HomeCubitOrLocalManagerCubitEnum } from '../enums/home_cubit_or_local_manager_cubit_enum'
import { LocationPageFromEnum } from '../enums/location_page_from_enum'
import { FavoritesLocationCubit } from './cubit/favorites_location_cubit'
import type { GetLocationForMapMixion } from './cubit/get_location_for_map_mixion'
import { HomeLocationManagerCubit } from './cubit/home_location_manager_cubit'
import { LocationManagerCubit } from './cubit/location_manager_cubit'
import type { LocationMixin } from './cubit/location_mixin'

const { home, marketCheckout } = LocationPageFromEnum

/** The holder that a page drives for its origin. */
export function getCubitType(
  origin: LocationPageFromEnum,
  which: HomeCubitOrLocalManagerCubitEnum.home,
): Type<GetLocationForMapMixion>
export function getCubitType(origin: LocationPageFromEnum, which: HomeCubitOrLocalManagerCubitEnum): Type<LocationMixin>
export function getCubitType(
  origin: LocationPageFromEnum,
  which: HomeCubitOrLocalManagerCubitEnum,
): Type<LocationMixin> {
  if (origin !== home) return FavoritesLocationCubit
  return which === HomeCubitOrLocalManagerCubitEnum.home ? HomeLocationManagerCubit : LocationManagerCubit
}

/** What a page hands on to the form of a saved address. */
export const formExtra = (origin: LocationPageFromEnum) => ({
  extra: origin === marketCheckout ? { enum: marketCheckout } : undefined,
})

/** A place to deliver to is chosen. Leads back to the page that has asked for one. */
export function closeLocationPages(): void {
  const { router } = ZuviRouter
  while (router.canPop && router.top?.location?.startsWith('/location')) router.pop()
}

/** What comes of a place that was chosen on a page with this origin. */
export function useLocationPageFrom(origin: LocationPageFromEnum) {
  const locationManager = useCubit(LocationManagerCubit)
  const favoriteForm = useCubit(FavoriteLocationFormCubit)

  /** A holder has reported the position. The app's own holder needs nothing more. */
  const currentLocationListener = (adressName: string, position: ZuviLatLng) => {
    if (origin === home) return
    favoriteForm.saveForm(new FavoriteLocationModel({ adressName, position }))
    void ZuviRouter.router.push('/profile/favorite_locations/form', formExtra(origin))
  }

  /** The customer has chosen a place that was found. */
  const selectLocationFromSearchAction = (
    { name = '', formattedAddress = '' }: LocationSearchResult,
    location: ZuviLatLng,
  ) => {
    const address = `${name}, ${formattedAddress}`
    if (origin !== home) return currentLocationListener(address, location)
    void locationManager.selectLocation({ location, address, recentAddress: formattedAddress })
    closeLocationPages()
  }

  return { currentLocationListener, selectLocationFromSearchAction }
}
