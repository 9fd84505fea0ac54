import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { MarketOrderModel } from '../../../data/models/market_order_model'
import type { OrderModel } from '../../../data/models/order_model'
import { CourierCosts } from './courier_costs'
import { MarketPlaceCosts } from './market_place_costs'
import { MarketPlaceV3Costs } from './market_place_v3_costs'
import styles from './order_costs.module.css'

/** What each cent of an order is for. */
export function OrderCosts({ order }: { order: OrderModel }) {
  return <div className={styles.costs}>{costsOf(order)}</div>
}

function costsOf(order: OrderModel) {
  if (!(order instanceof MarketOrderModel)) return <CourierCosts order={order} />
  const isV3 = UtilApiVersion.isV3(order)
  return isV3 ? <MarketPlaceV3Costs order={order} /> : <MarketPlaceCosts order={order} />
}
