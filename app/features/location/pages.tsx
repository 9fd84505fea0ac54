import { lazyPage } from '@/app/core/routes/lazy_page'
import type { PageArguments, Route } from '@/app/core/routes/route'
import type { FavoriteLocationModel } from './data/models/favorite_location_model'
import type { ZuviLatLng } from './data/models/zuvi_lat_lng'
import { LocationPageFromEnum } from './enums/location_page_from_enum'

const LocationsPage = lazyPage(() => import('./presentation/pages/locations_page'), { isNext: true })
const LocationFromMapPage = lazyPage(() => import('./presentation/pages/location_from_map_page'))

declare module '@/app/core/routes/route' {
  interface PageExtras {
    /** With what to search for at once. */
    '/location': (PlaceWanted & { search?: string }) | undefined
    /** With where the map begins. */
    '/location/map-search': PlaceWanted & { start: ZuviLatLng }
  }
}

/** What a place is chosen for. */
export interface PlaceWanted {
  enum: LocationPageFromEnum
  /** The address that is being filled in, if it has a place already. */
  form?: FavoriteLocationModel
}

export const pages: readonly Route[] = [
  {
    path: '/location',
    kind: 'slide_up_page',
    build: ({ extra }: PageArguments<'/location'>) => (
      <LocationsPage wanted={extra ?? { enum: LocationPageFromEnum.favorites }} search={extra?.search ?? ''} />
    ),
    children: [
      {
        path: 'map-search',
        kind: 'slide_up_page',
        build: ({ extra }: PageArguments<'/location/map-search'>) => (
          <LocationFromMapPage wanted={extra} start={extra.start} />
        ),
      },
    ],
  },
]
