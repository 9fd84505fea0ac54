import { lazyPage } from '@/app/core/routes/lazy_page'
import type { PageArguments, Route } from '@/app/core/routes/route'
import { defaultPosition, ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'

const MapRoutesPage = lazyPage(() => import('./presentation/pages/map_routes_page'))
const MapEditPage = lazyPage(() => import('./presentation/pages/map_edit_page'))
const MapSearchPage = lazyPage(() => import('./presentation/pages/map_search_page'))
const CourierLocationSelectorPage = lazyPage(() => import('./presentation/pages/courier_location_selector_page'))
const MapRoutesConfirmPage = lazyPage(() => import('./presentation/pages/map_routes_confirm_page'))
const MapRoutesStep2 = lazyPage(() => import('./presentation/pages/map_routes_step2'))
const MapRoutesStep3 = lazyPage(() => import('./presentation/pages/map_routes_step3'))

/** The stop that a page is opened for. */
function pointOf({ query }: PageArguments) {
  const [latitude, longitude] = ['lat', 'lng'].map((name) => Number.parseFloat(query.get(name) ?? '')) as [
    number,
    number,
  ]
  const isKnown = Number.isFinite(latitude) && Number.isFinite(longitude)
  return {
    letter: query.get('letter')?.toUpperCase() ?? 'A',
    position: isKnown ? new ZuviLatLng({ latitude, longitude }) : defaultPosition,
  }
}

/** The steps of an errand. */
export const pages: readonly Route[] = [
  {
    path: '/map_routes',
    build: () => <MapRoutesPage />,
    children: [
      { path: 'map-routes', isHarmless: true, build: () => <MapRoutesPage /> },
      { path: 'map-routes-edit', isHarmless: true, build: () => <MapEditPage /> },
      {
        path: 'map-routes-search',
        build: (page) => <MapSearchPage {...pointOf(page)} isOverMap={Number(page.query.get('totalpop')) > 0} />,
      },
      {
        path: 'courier-map-location-selector',
        kind: 'slide_up_page',
        build: (page) => <CourierLocationSelectorPage {...pointOf(page)} />,
      },
      { path: 'map-routes-confirm', build: () => <MapRoutesConfirmPage /> },
      { path: 'map-routes-step2', build: () => <MapRoutesStep2 /> },
      { path: 'map-routes-step3', build: () => <MapRoutesStep3 /> },
    ],
  },
]
