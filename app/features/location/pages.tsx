import { lazyPage } from '@/app/core/routes/lazy_page'
import type { PageArguments, Route } from '@/app/core/routes/route'
import { LocationPageFromEnum } from './enums/location_page_from_enum'

const LocationsPage = lazyPage(() => import('./presentation/pages/locations_page'), { isNext: true })
const LocationFromMapPage = lazyPage(() => import('./presentation/pages/location_from_map_page'))

declare module '@/app/core/routes/route' {
  interface PageExtras {
    /** With what to search for at once. */
    '/location': { enum: LocationPageFromEnum; search?: string } | undefined
    '/location/map-search': { enum: LocationPageFromEnum }
  }
}

export const pages: readonly Route[] = [
  {
    path: '/location',
    kind: 'slide_up_page',
    build: ({ extra }: PageArguments<'/location'>) => (
      <LocationsPage origin={extra?.enum ?? LocationPageFromEnum.favorites} search={extra?.search ?? ''} />
    ),
    children: [
      {
        path: 'map-search',
        kind: 'slide_up_page',
        build: ({ extra }: PageArguments<'/location/map-search'>) => <LocationFromMapPage origin={extra.enum} />,
      },
    ],
  },
]
