import { useEffect, useMemo, useState } from 'react'
import driver from '@/assets/images/pins/driver.png'
import { record } from '@/app/core/model/value'
import { translate } from '@/app/core/localization/translate'
import { letterOfStop } from '@/app/utils/merchants/util_step'
import { ZuviCoordinatesBounds } from '../../../data/models/zuvi_coordinates_bounds'
import { defaultPosition, type ZuviLatLng } from '../../../data/models/zuvi_lat_lng'
import { MapPositionHelper } from '../../../utils/map_position_helper'
import { MapImplementation } from './map_implementation'
import { pinOf, severalStopsPin } from './stop_pins'
import type { ZuviMap } from './zuvi_map'
import type { ZuviMarkersInfo } from './zuvi_markers_info'

export class Stop extends record<{ place: ZuviLatLng; isDone: boolean }>() {}

interface MapWithMarkersWidgetProps {
  stops: readonly Stop[]
  driverPosition: ZuviLatLng | undefined
  /** How much of the map something covers at its lower edge. */
  coveredHeight?: number
}

/** Longer than it takes until the next position comes, so that the courier never stands still. */
const glideMs = 6000

/** The stops of an order, and its courier on the way to the next. */
export function MapWithMarkersWidget({
  stops: latestStops,
  driverPosition,
  coveredHeight = 0,
}: MapWithMarkersWidgetProps) {
  const [map, setMap] = useState<ZuviMap>()
  // The map changes only when something about the stops does.
  const [stops, setStops] = useState(latestStops)
  const isSame = stops.length === latestStops.length && stops.every((stop, index) => stop.equals(latestStops[index]))
  if (!isSame) setStops(latestStops)

  const markers = useMemo(
    (): readonly ZuviMarkersInfo[] => [
      ...markersOf(stops),
      ...(driverPosition
        ? [
            {
              id: 'driver',
              assetPath: driver,
              title: translate('order_completed_driver'),
              coordinates: driverPosition,
              anchor: [0.5, 0.5] as const,
              glideMs,
            },
          ]
        : []),
    ],
    [stops, driverPosition],
  )

  // Each new position counts as the end of the last way, so the courier and the next stop stay in sight.
  useEffect(() => {
    const points = driverPosition ? [driverPosition, nextOf(stops)] : stops.map(({ place }) => place)
    if (points.length > 0)
      map?.animateCamera(ZuviCoordinatesBounds.fromPoints(points), undefined, { bottom: coveredHeight })
  }, [map, stops, driverPosition, coveredHeight])

  return (
    <MapImplementation
      initialPosition={stops[0]?.place ?? defaultPosition}
      zoom={12}
      markersInfo={markers}
      onMapCreated={setMap}
    />
  )
}

function nextOf(stops: readonly Stop[]): ZuviLatLng {
  const next = MapPositionHelper.calculateNextRoutePosition(stops.map(({ isDone }) => isDone))
  const index = Math.min(next, stops.length - 1)
  return stops[index === 7 ? 0 : index]!.place
}

/** Beyond the seventh stop there are no pins. */
function markersOf(stops: readonly Stop[]): readonly ZuviMarkersInfo[] {
  return stops.flatMap(({ place }, index) => {
    const assetPath = pinAt(stops, index)
    if (!assetPath) return []
    const places = stops.map((stop) => stop.place)
    const title = MapPositionHelper.hasMultipleMatchingCoordinates(places, place)
      ? MapPositionHelper.getPositionOccurrences(places, place)
      : `Punto ${letterOfStop(index)}`
    return [{ id: `Point ${index}`, assetPath, title, coordinates: place }]
  })
}

function pinAt(stops: readonly Stop[], index: number): string | undefined {
  const isDone = (at: number) => stops[at]?.isDone ?? false
  const places = stops.map(({ place }) => place)
  const sharing = MapPositionHelper.getListOfMatchinCoordinatesIndex(places, places[index]!)
  const [first, last] = [sharing[0]!, sharing.at(-1)!]
  if (first === last) return pinOf(index, isDone(index))
  if (sharing.every(isDone)) return pinOf(last, true)
  const isBetween = isDone(index - 1) && !isDone(last)
  return isBetween || !sharing.some(isDone) ? severalStopsPin : pinOf(first, true)
}
