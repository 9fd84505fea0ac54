import { isObject } from '@/app/core/model/readers'
import { CourierOrderModel } from './courier_order_model'
import { getYappyOrderFromJson, MarketOrderModel } from './market_order_model'

/** An order of any kind. */
export type OrderModel = MarketOrderModel | CourierOrderModel

/** Nothing for a kind of order that the app doesn't know. */
export function getOrderFromJson(json: unknown): OrderModel | undefined {
  switch (isObject(json) && 'type' in json && json.type) {
    case 'merchant':
      return MarketOrderModel.fromJson(json)
    case 'yappy':
    case 'pre-order':
      return getYappyOrderFromJson(json)
    case 'courier':
      return CourierOrderModel.fromJson(json)
    default:
      return undefined
  }
}
