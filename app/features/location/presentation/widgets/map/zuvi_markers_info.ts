import type { ZuviLatLng } from '../../../data/models/zuvi_lat_lng'

/** A picture that stands on the map. */
export interface ZuviMarkersInfo {
  /** Markers with the same id are one, which changes. */
  readonly id: string
  /** The address of the picture. */
  readonly assetPath: string
  readonly coordinates: ZuviLatLng
  /** How long it takes to get there when its coordinates change. Without it, it is there at once. */
  readonly glideMs?: number
  /** What a screen reader says, and a tap shows if it does nothing else. */
  readonly title?: string
  /** The part of the picture that lies on the coordinates, from its upper left to its lower right corner. */
  readonly anchor?: readonly [x: number, y: number]
  readonly onTap?: () => void
}
