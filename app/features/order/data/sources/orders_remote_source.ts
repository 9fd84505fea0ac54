import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient } from '@/app/core/http/http_client'
import { LocalDateTime } from '@/app/core/model/local_date_time'
import { anything, isObject, listOf, readableOf } from '@/app/core/model/readers'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { UtilApiVersion, type EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { OrderHistoryFilter } from '../models/order_history_filter'
import { getOrderFromJson, type OrderModel } from '../models/order_model'

/** A part of the orders of the past, the latest first. */
export interface OrdersQuery {
  readonly statuses: readonly string[]
  /** From 1 on. */
  readonly pageIndex: number
  readonly size: number
  readonly filter?: OrderHistoryFilter
}

export interface OrdersPage {
  readonly orders: readonly OrderModel[]
  /** No others follow. */
  readonly isLast: boolean
}

export abstract class IOrdersRemoteSource {
  abstract getOrder(id: string, version: EnumApisVersion): Promise<OrderModel | undefined>
  abstract getOrders(query: OrdersQuery): Promise<OrdersPage>
  abstract getOrdersInProgress(): Promise<readonly OrderModel[]>
}

/** As the backend writes them, in all its generations. */
export const statusesInProgress = [
  'new',
  'pending_payment',
  'pending',
  'accepted',
  'notified',
  'notified_by_merchant',
  'assigned',
  'pickup_arrived',
  'dispatched',
  'pickupArrived',
  'deliveryTaskUpdate',
  'pickupTaskUpdate',
  'scheduled',
  'rescheduled',
]

export class OrdersRemoteSource implements IOrdersRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getOrder(id: string, version: EnumApisVersion): Promise<OrderModel | undefined> {
    return serviceGenericFunction(async () => {
      const url = `${UtilApiVersion.endpoints[version].getOrdersUrl}/${encodeURIComponent(id)}`
      const { data } = await this.httpClient.send({ url })
      return data ? getOrderFromJson(data) : undefined
    }, 'GET_ORDER')
  }

  async getOrders({ statuses, pageIndex, size, filter }: OrdersQuery): Promise<OrdersPage> {
    const clause = { _deleted: { searchType: 'not', value: true }, ...clauseOf(filter), order_status: statuses }
    const page = { pageIndex, size }
    const json = await this.#getList({ where: [clause], page, orderBy: { created_at: 'DESC' } })
    return { orders: readOrders(json), isLast: json.length < size }
  }

  async getOrdersInProgress(): Promise<readonly OrderModel[]> {
    const soon = { searchType: 'between', value: aroundToday() }
    const order_status = { searchType: 'in', value: statusesInProgress }
    const where = [
      { type: 'merchant', created_at: soon, order_status },
      { type: 'pre-order', updated_at: soon, order_status },
      { type: 'merchant', schedule_for: soon, order_status },
      { type: 'courier', 'order_details.is_immediate': 1, created_at: soon, order_status },
      { type: 'courier', 'order_details.is_immediate': 0, 'order_details.delivery_time': soon, order_status },
    ]
    const page = { pageIndex: 1, size: 2 }
    const json = await this.#getList({ where, orderBy: { created_at: 'DESC' }, page })
    return readOrders(json.filter((order) => isObject(order) && 'user' in order))
  }

  #getList(filter: object): Promise<readonly unknown[]> {
    return serviceGenericFunction(async () => {
      const query = { filter: JSON.stringify(filter) }
      const { data } = await this.httpClient.send({ url: AppEndpoints.v3GetOrders, query })
      return listOf(anything)(data)
    }, 'GET_ORDERS')
  }
}

/** Without those that can't be read or are of an unknown kind. */
const readOrders = (json: readonly unknown[]): readonly OrderModel[] =>
  readableOf(getOrderFromJson)(json).filter((order) => order !== undefined)

function clauseOf({ serviceType, isCorporate, orderWithDebt } = OrderHistoryFilter.none) {
  return {
    ...(isCorporate !== -1 && { 'order_details.is_corporate': isCorporate }),
    ...(serviceType === undefined && { type: 'courier' }),
    ...(serviceType && { 'merchant.business_type': serviceType, type: ['merchant', 'pre-order'] }),
    ...(orderWithDebt && { 'additional_info.debt': { searchType: 'gt', value: 0 } }),
  }
}

/** From yesterday, since an order may be placed before midnight, to some twenty years ahead, in Panama's time. */
function aroundToday() {
  const dayOf = (date: LocalDateTime) => date.toJSON().slice(0, 10)
  const [start, end] = [new LocalDateTime(Date.now()), new LocalDateTime(Date.now())]
  start.setDate(start.getDate() - 1)
  end.setFullYear(end.getFullYear() + 20)
  return { start: `${dayOf(start)}T00:00:00-05:00`, end: `${dayOf(end)}T23:59:59-05:00` }
}

injector.registerLazySingleton(IOrdersRemoteSource, (get) => new OrdersRemoteSource(get(HttpClient)))
