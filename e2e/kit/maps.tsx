import { useState } from 'react'
import { ZuviCoordinatesBounds } from '@/app/features/location/data/models/zuvi_coordinates_bounds'
import { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { LocationMapWidget } from '@/app/features/location/presentation/widgets/map/location_map_widget'
import { MapImplementation } from '@/app/features/location/presentation/widgets/map/map_implementation'
import driver from '@/assets/images/pins/driver.png'
import pinA from '@/assets/images/pins/pin-a.png'
import pinB from '@/assets/images/pins/pin-b.png'

const from = new ZuviLatLng({ latitude: 8.9772, longitude: -79.5242 })
const to = new ZuviLatLng({ latitude: 8.988, longitude: -79.5198 })
const route = [{ id: 'Ruta Total', color: '#00c4b3', points: [from, from.copyWith({ latitude: 8.983 }), to] }]

export default function Maps() {
  const [target, setTarget] = useState(from)
  const [place, setPlace] = useState(from)
  const [chosen, setChosen] = useState('')
  const markers = [
    { id: 'A', assetPath: pinA, coordinates: from, title: 'Punto A', onTap: () => setChosen('A') },
    { id: 'B', assetPath: pinB, coordinates: to, title: 'Punto B', onTap: () => setChosen('B') },
    { id: 'driver', assetPath: driver, coordinates: place, anchor: [0.5, 0.5] as const, glideMs: 2000 },
  ]

  return (
    <>
      <div style={{ height: 350 }}>
        <LocationMapWidget position={from} zoom={17} borderRadius={10} showCenterPin onCameraMove={setTarget} />
      </div>
      <output>{String(target)}</output>
      <div style={{ height: 350 }}>
        <MapImplementation
          initialPosition={from}
          zoom={12}
          markersInfo={markers}
          polylines={route}
          onMapCreated={(map) => map.animateCamera(ZuviCoordinatesBounds.fromPoints([from, to]), 50)}
        />
      </div>
      <button onClick={() => setPlace(to)}>Conducir</button> <output>{chosen}</output>
    </>
  )
}
