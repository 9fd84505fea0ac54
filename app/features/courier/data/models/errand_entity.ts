import { model } from '@/app/core/model/model'
import { boolean, dateTime, listOf, memberOf, optional } from '@/app/core/model/readers'
import { VehicleType } from './fare_estimate_model'
import { RouteMapModel } from './route_map_model'

/** An errand as the phone keeps it, without its photos. */
export class ErrandEntity extends model({
  routes: ['routes', listOf(RouteMapModel)],
  routeEditing: ['route_editing', optional(RouteMapModel)],
  isRoundTrip: ['is_round_trip', boolean],
  vehicle: ['vehicle', memberOf(VehicleType)],
  scheduledFor: ['scheduled_for', optional(dateTime)],
}) {}
