import { model } from '@/app/core/model/model'
import { boolean, dateTime, listOf, memberOf, optional, text } from '@/app/core/model/readers'
import type { OrderModel } from '@/app/features/order/data/models/order_model'
import { isOrderCancelled } from '@/app/features/order/enums/enum_order_status'
import { EnumOrderType } from '@/app/features/order/enums/enum_order_type'
import { VehicleType } from '../../data/models/fare_estimate_model'
import { RouteMapModel } from '../../data/models/route_map_model'
import { isOver } from '../../utils/time_of_day'

/** A photo of the parcel, made small. */
export interface ParcelPhoto {
  readonly file: File
  /** Whether it can be sent. Others stay until the customer removes them. */
  readonly isAccepted: boolean
}

/** An errand as the customer has put it together so far. The phone keeps it, without its photos. */
export class RouteMapState extends model({
  /** The stops, each at the place that its `indexID` tells. */
  routes: ['routes', listOf(RouteMapModel)],
  /** The stop that the customer is completing or changing, as far as they have come. */
  routeEditing: ['route_editing', optional(RouteMapModel)],
  /** The courier returns to the first stop. */
  isRoundTrip: ['is_round_trip', boolean],
  vehicle: ['vehicle', memberOf(VehicleType)],
  /** When the customer wants the courier to come. */
  scheduledFor: ['scheduled_for', optional(dateTime)],
  pictures: [undefined, (): readonly ParcelPhoto[] => []],
  /** Some more are still being made small. */
  isReadingPictures: [undefined, boolean],
  /** Photos of a past errand could not be taken over, or went when the phone ended the app. */
  hasLostPictures: ['has_lost_pictures', boolean],
  /** The orders that there were when the errand was first to become one. They go with any change of it. */
  ordersBefore: ['orders_before', optional(listOf(text))],
}) {
  static empty(): RouteMapState {
    const { bike } = VehicleType
    return new RouteMapState({
      routes: [],
      isRoundTrip: false,
      vehicle: bike,
      pictures: [],
      isReadingPictures: false,
      hasLostPictures: false,
    })
  }

  /** More than a first stop has been begun. */
  get isWorthKeeping(): boolean {
    const { routes, routeEditing } = this
    return routes.length > 1 || (routes.length === 1 && !routeEditing)
  }

  /** When the courier is to come. Without it, also once its minute is over, as soon as possible. */
  get deliveryTime(): Date | undefined {
    return this.scheduledFor && !isOver(this.scheduledFor) ? this.scheduledFor : undefined
  }

  /** The time that the customer wanted is well over. A few minutes are no other than "as soon as possible". */
  get isLate(): boolean {
    return this.scheduledFor !== undefined && this.scheduledFor.getTime() + 10 * 60_000 < Date.now()
  }

  /** Nobody orders while a photo is being read, or with one that can't be sent. */
  get arePicturesReady(): boolean {
    return !this.isReadingPictures && this.pictures.every(({ isAccepted }) => isAccepted)
  }

  /** With the last stop at the first, the way ends where it begins without being told so. */
  get areFirstAndLastPointsEqual(): boolean {
    const { routes } = this
    return routes.length > 2 && routes[0]!.position.equals(routes.at(-1)!.position)
  }

  /** Whether one of these orders is what the errand has become. */
  isOrderedWith(orders: readonly OrderModel[]): boolean {
    return orders.some(
      ({ id, type, orderStatus, deliveries }) =>
        type === EnumOrderType.courier &&
        this.ordersBefore?.includes(id) === false &&
        !isOrderCancelled(orderStatus) &&
        this.routes.every(({ name }) => deliveries.some(({ address }) => address === name)),
    )
  }

  /** Whether removing a stop would put the same place twice in a row. */
  areAdjacentPointsEqual(index: number): boolean {
    const [before, after] = [this.routes[index - 1], this.routes[index + 1]]
    return before !== undefined && after !== undefined && before.position.equals(after.position)
  }
}
