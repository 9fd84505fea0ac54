import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { settings } from '@/app/core/constanst/app_environment'
import { translate } from '@/app/core/localization/translate'
import { shown } from '@/app/utils/time/shown'
import { ZuviLatLng } from '../../../data/models/zuvi_lat_lng'
import type { ZuviPolylineModel } from '../../../data/models/zuvi_polyline_model'
import styles from './map_implementation.module.css'
import type { Camera, ZuviMap } from './zuvi_map'
import type { ZuviMarkersInfo } from './zuvi_markers_info'

/** Brings the code of maps in, and gives what makes one. A page that leads to a map can do it early. */
export async function loadMaps() {
  await shown()
  const [{ ZuviMap }, { createGround }] = await Promise.all([
    import('./zuvi_map'),
    settings.mapTiles ? import('./tiled_ground') : import('./drawn_ground'),
  ])
  return (element: HTMLElement, camera: Camera) => new ZuviMap(element, createGround(), camera)
}

interface MapImplementationProps {
  markersInfo?: readonly ZuviMarkersInfo[]
  initialPosition: ZuviLatLng
  zoom: number
  /** Called with the point in the middle, in every frame of a movement. */
  onCameraMove?: (target: ZuviLatLng) => void
  /** Gives the map, to move its camera and its markers. */
  onMapCreated?: (map: ZuviMap) => void
  /** Looks at the new `initialPosition` when that changes. */
  followPosition?: boolean
  polylines?: readonly ZuviPolylineModel[]
  /** Whether fingers can move it. */
  hasGestures?: boolean
}

const none: readonly never[] = []

export function MapImplementation({
  markersInfo = none,
  initialPosition,
  zoom,
  onCameraMove,
  onMapCreated,
  followPosition = false,
  polylines = none,
  hasGestures = true,
}: MapImplementationProps) {
  const element = useRef<HTMLDivElement>(null)
  const [map, setMap] = useState<ZuviMap>()

  const reportMove = useEffectEvent((target: ZuviLatLng) => onCameraMove?.(target))
  const create = useEffectEvent((createMap: Awaited<ReturnType<typeof loadMaps>>) => {
    const created = createMap(element.current!, { target: initialPosition, zoom })
    created.onCameraMove((target) => reportMove(target))
    setMap(created)
    onMapCreated?.(created)
    return created
  })
  useEffect(() => {
    let isGone = false
    const creating = loadMaps().then((createMap) => (isGone ? undefined : create(createMap)))
    return () => {
      isGone = true
      void creating.then((created) => created?.dispose())
    }
  }, [])

  useEffect(() => map?.setMarkers(markersInfo), [map, markersInfo])
  useEffect(() => map?.setLines(polylines), [map, polylines])
  useEffect(() => map?.setGestures(hasGestures), [map, hasGestures])

  const { latitude, longitude } = initialPosition
  useEffect(() => {
    if (followPosition) map?.updateCameraPosition(new ZuviLatLng({ latitude, longitude }))
  }, [map, followPosition, latitude, longitude])

  return (
    <div className={styles.frame}>
      <div
        ref={element}
        className={styles.map}
        data-is-fixed={!hasGestures}
        role={hasGestures ? 'application' : 'img'}
        aria-label={translate('map')}
        tabIndex={hasGestures ? 0 : undefined}
      />
      {settings.mapAttribution && <small className={styles.attribution}>{settings.mapAttribution}</small>}
    </div>
  )
}
