import { record } from '@/app/core/model/value'
import { ZuviLatLng } from './zuvi_lat_lng'

interface Fields {
  southwest: ZuviLatLng
  northeast: ZuviLatLng
}

/** A part of the map between two corners. */
export class ZuviCoordinatesBounds extends record<Fields>() {
  /** The smallest that holds all points; there must be one. */
  static fromPoints(points: readonly ZuviLatLng[]): ZuviCoordinatesBounds {
    const latitudes = points.map(({ latitude }) => latitude)
    const longitudes = points.map(({ longitude }) => longitude)
    return new ZuviCoordinatesBounds({
      southwest: new ZuviLatLng({ latitude: Math.min(...latitudes), longitude: Math.min(...longitudes) }),
      northeast: new ZuviLatLng({ latitude: Math.max(...latitudes), longitude: Math.max(...longitudes) }),
    })
  }
}
