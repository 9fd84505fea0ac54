import { useLayoutEffect, useMemo, useState } from 'react'
import { translate } from '@/app/core/localization/translate'
import driver from '@/assets/images/pins/driver.png'
import { ZuviCoordinatesBounds } from '../../../data/models/zuvi_coordinates_bounds'
import { defaultPosition, type ZuviLatLng } from '../../../data/models/zuvi_lat_lng'
import { MapImplementation } from './map_implementation'
import { markersOfStops, nextStop, type Stop } from './stops'
import type { ZuviMap } from './zuvi_map'
import type { ZuviMarkersInfo } from './zuvi_markers_info'

interface MapWithMarkersWidgetProps {
  stops: readonly Stop[]
  driverPosition: ZuviLatLng | undefined
  /** How much of the map something covers at its lower edge. */
  coveredHeight?: number
}

/** Longer than it takes until the next position comes, so that the courier never stands still. */
const glideMs = 6000

/** What the camera leaves free around the places, also for the name that a tap shows. */
const margin = 36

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
      ...markersOfStops(stops),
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

  // The next stop stays in sight, and so does the courier, who is still gliding from their last position to the new one.
  // The first look comes before the map paints anything.
  useLayoutEffect(() => {
    const ahead = driverPosition
      ? [map?.markers['driver'], driverPosition, nextStop(stops)?.place]
      : stops.map(({ place }) => place)
    const points = ahead.filter((point) => point !== undefined)
    if (points.length > 0)
      map?.animateCamera(ZuviCoordinatesBounds.fromPoints(points), margin, { bottom: coveredHeight })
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
