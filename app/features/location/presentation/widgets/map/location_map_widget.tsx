import { useState, type ReactNode } from 'react'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import pin from '@/assets/images/pin.png'
import pinMap from '@/assets/images/pinmap.png'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import type { ZuviLatLng } from '../../../data/models/zuvi_lat_lng'
import styles from './location_map_widget.module.css'
import { MapImplementation } from './map_implementation'

interface LocationMapWidgetProps {
  position: ZuviLatLng
  zoom: number
  borderRadius: number
  /** What the button on the map does. Without it there is none. */
  onPressed?: () => void
  buttonText?: string
  /** Stands in place of the button. */
  bottomWidget?: ReactNode
  onCameraMove?: (target: ZuviLatLng) => void
  /** A pin that stays in the middle while the map moves under it, in place of one on the position. */
  showCenterPin?: boolean
  followPosition?: boolean
  /** Without them, the map leaves fingers to the page around it. */
  hasGestures?: boolean
}

/** A map in a box on which a place is shown, or picked under a pin. */
export function LocationMapWidget({
  position,
  zoom,
  borderRadius,
  onPressed,
  buttonText = '',
  bottomWidget,
  onCameraMove,
  showCenterPin = false,
  followPosition,
  hasGestures,
}: LocationMapWidgetProps) {
  const [isCovered, setIsCovered] = useState(true)
  const markers = showCenterPin ? [] : [{ id: 'marker_1', assetPath: pinMap, coordinates: position }]
  const button = onPressed && <SharedAcceptBtn text={buttonText} height={35} fontSize={14} onTap={onPressed} />
  return (
    <div className={styles.box} style={{ borderRadius }}>
      <MapImplementation
        markersInfo={markers}
        initialPosition={position}
        zoom={zoom}
        onCameraMove={onCameraMove}
        // The first pictures of a map are patchy.
        onMapCreated={() => setTimeout(() => setIsCovered(false), 150)}
        followPosition={followPosition}
        hasGestures={hasGestures}
      />
      <div className={styles.cover} data-is-gone={!isCovered} />
      {showCenterPin && (
        <>
          <div className={styles.spot} />
          <div className={styles.pin}>
            <TintedImage src={pin} color="#01c4b4" width={30} height={40} />
          </div>
        </>
      )}
      <div className={styles.bottom}>{bottomWidget ?? button}</div>
    </div>
  )
}
