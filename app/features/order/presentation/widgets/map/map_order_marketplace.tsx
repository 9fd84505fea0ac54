import { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { MapWithMarkersWidget } from '@/app/features/location/presentation/widgets/map/map_with_markers'
import { Stop } from '@/app/features/location/presentation/widgets/map/stops'
import type { MarketOrderModel } from '../../../data/models/market_order_model'
import { marketOrderStatusOf, OrderStatus } from '../../../enums/order_status'

interface MapOrderMarketPlaceProps {
  order: MarketOrderModel
  driverPosition: ZuviLatLng | undefined
  coveredHeight?: number
}

/** The merchant, the customer's door, and the courier between them. */
export function MapOrderMarketPlace({ order, ...map }: MapOrderMarketPlaceProps) {
  const { fromLatitude, fromLongitude, deliveryLatitude, deliveryLongitude } = order
  const status = marketOrderStatusOf(order.orderStatus)
  const isDelivered = status === OrderStatus.completed
  const isPickedUp = isDelivered || status === OrderStatus.onTheWay
  const merchant = new ZuviLatLng({ latitude: fromLatitude, longitude: fromLongitude })
  const door = new ZuviLatLng({ latitude: deliveryLatitude, longitude: deliveryLongitude })
  const stops = [new Stop({ place: merchant, isDone: isPickedUp }), new Stop({ place: door, isDone: isDelivered })]
  return <MapWithMarkersWidget stops={stops} {...map} />
}
