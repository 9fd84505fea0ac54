import { useState } from 'react'
import { defaultPosition, ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { LocationMapWidget } from '@/app/features/location/presentation/widgets/map/location_map_widget'

const home = new ZuviLatLng({ latitude: 8.9772, longitude: -79.5242 })

export default function Maps() {
  const [target, setTarget] = useState(home)
  return (
    <>
      <div style={{ height: 500 }}>
        <LocationMapWidget position={home} zoom={17} borderRadius={10} showCenterPin onCameraMove={setTarget} />
      </div>
      <output>{String(target)}</output>
      <div style={{ height: 200 }}>
        <LocationMapWidget
          position={defaultPosition}
          zoom={15}
          borderRadius={10}
          buttonText="Ajustar en el mapa"
          onPressed={() => {}}
        />
      </div>
    </>
  )
}
