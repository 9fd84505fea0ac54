import { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { MapWithMarkersWidget } from '@/app/features/location/presentation/widgets/map/map_with_markers'
import { Stop } from '@/app/features/location/presentation/widgets/map/stops'
import type { CourierOrderModel } from '../../../data/models/courier_order_model'
import { courierOrderStatusOf, OrderStatusCourier } from '../../../enums/order_status'

interface MapOrderCourierProps {
  order: CourierOrderModel
  driverPosition: ZuviLatLng | undefined
  coveredHeight?: number
}

/** The stops of an errand, and the courier on the way between them. */
export function MapOrderCourier({ order, driverPosition, ...map }: MapOrderCourierProps) {
  const status = courierOrderStatusOf(order.orderStatus)
  const isOver = status === OrderStatusCourier.completed || status === OrderStatusCourier.cancelled
  return <MapWithMarkersWidget stops={stopsOf(order)} driverPosition={isOver ? undefined : driverPosition} {...map} />
}

const doneStates = ['pickupsuccessful', 'deliverysuccessful']

function stopsOf({ deliveries, orderDetails, orderStatus }: CourierOrderModel): readonly Stop[] {
  const isRoundTrip = orderDetails?.isOneway === 0
  // A round trip ends where it began.
  const stops = (isRoundTrip ? deliveries.slice(0, -1) : deliveries).flatMap(({ latitude, longitude, state }) => {
    if (latitude === undefined || longitude === undefined) return []
    const isDone = doneStates.includes(state?.toLowerCase() ?? '')
    return [new Stop({ place: new ZuviLatLng({ latitude, longitude }), isDone })]
  })
  // On the way back to its start, that lies ahead again.
  const isDelivered = courierOrderStatusOf(orderStatus) === OrderStatusCourier.completed
  const [start, ...others] = stops
  if (!start || !others.at(-1)?.isDone || !isRoundTrip || isDelivered) return stops
  return [start.copyWith({ isDone: false }), ...others]
}
