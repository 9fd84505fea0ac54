import { record } from '@/app/core/model/value'
import type { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { letterOfStop } from '@/app/features/location/utils/util_step'

interface Fields {
  /** Its place on the route that the customer has built, from 0. */
  indexID: number
  position: ZuviLatLng
  /** The address. */
  name: string
  /** What the courier does there. */
  instructions: string
  /** Whether couriers go there at all. */
  isValid: boolean
}

/** A stop of a courier's route. The first is the pick-up. */
export class RouteMapModel extends record<Fields>() {
  get nameLetter(): string {
    return letterOfStop(this.indexID)
  }
}
