import { model } from '@/app/core/model/model'
import { boolean, integer, text } from '@/app/core/model/readers'
import { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { letterOfStop } from '@/app/features/location/utils/util_step'

/** A stop of a courier's route. The first is the pick-up. */
export class RouteMapModel extends model({
  /** Its place on the route that the customer has built, from 0. */
  indexID: ['index', integer],
  position: ['position', ZuviLatLng],
  /** The address. */
  name: ['name', text],
  /** What the courier does there. */
  instructions: ['instructions', text],
  /** Whether couriers go there at all. */
  isValid: ['is_valid', boolean],
}) {
  get nameLetter(): string {
    return letterOfStop(this.indexID)
  }
}
