import { useEffect, useMemo, useState } from 'react'
import { MapImplementation } from '@/app/features/location/presentation/widgets/map/map_implementation'
import type { ZuviMap } from '@/app/features/location/presentation/widgets/map/zuvi_map'
import { boundsOf, markersOf } from '../../../utils/route_on_map'
import { useWay } from '../../cubit/use_way'

/** The route on a map to look at. */
export function PolylinesMapWidget() {
  const { stops, lines } = useWay()
  const markers = useMemo(() => markersOf(stops), [stops])
  const [map, setMap] = useState<ZuviMap>()
  useEffect(() => {
    if (stops.length > 0) map?.animateCamera(boundsOf(stops, lines), 15)
  }, [map, stops, lines])

  if (!stops[0]) return null
  return (
    <MapImplementation
      initialPosition={stops[0].position}
      zoom={12}
      markersInfo={markers}
      polylines={lines}
      hasGestures={false}
      onMapCreated={setMap}
    />
  )
}
