import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { OrderHistoryFilter } from '../../data/models/order_history_filter'
import type { OrderModel } from '../../data/models/order_model'
import { IOrdersRepository } from '../../data/repositories/orders_repository'
import { statusesInProgress, type OrdersPage } from '../../data/sources/orders_remote_source'
import { finalStatuses } from '../../enums/enum_order_status'
import {
  OrderHistoryStateError,
  OrderHistoryStateLoaded,
  OrderHistoryStateLoading,
  type HistoryPart,
  type OrderHistoryState,
} from './order_history_state'
import { OrderUpdates } from './order_updates'

const size = 10
const statusesOf = { inProgress: statusesInProgress, past: finalStatuses }

/** Every order of the customer, as far as the list has been scrolled. */
export class OrderHistoryCubit extends Cubit<OrderHistoryState> {
  filter = OrderHistoryFilter.none
  /** Stands for the present list. What was asked for an earlier one is out of date. */
  #list = {}
  #growingList: object | undefined
  readonly #stopUpdates: () => void

  constructor(
    private readonly repository: IOrdersRepository,
    updates: OrderUpdates,
  ) {
    super(new OrderHistoryStateLoading())
    this.#stopUpdates = updates.follow(
      (order) => this.#change((state) => state.withOrder(order)),
      () => this.#refreshOrdersInProgress(),
    )
  }

  async getFirstOrders(filter = this.filter): Promise<void> {
    this.filter = filter
    const list = (this.#list = {})
    this.emit(new OrderHistoryStateLoading())
    const [inProgress, past] = await Promise.all([this.#getPage('inProgress', 1), this.#getPage('past', 1)])
    if (list !== this.#list) return
    if (!inProgress || !past) return this.emit(new OrderHistoryStateError())
    this.emit(new OrderHistoryStateLoaded().withPage('inProgress', inProgress).withPage('past', past))
  }

  /** Without an answer the list stays as it is, and whoever scrolls on asks again. */
  async getNextOrders(): Promise<void> {
    const part = this.state instanceof OrderHistoryStateLoaded && this.state.growingPart
    const list = this.#list
    if (!part || this.#growingList === list) return
    this.#growingList = list
    const page = await this.#getPage(part, this.state.nextPage[part]!)
    if (list !== this.#list) return
    this.#growingList = undefined
    if (page) this.#change((state) => state.withPage(part, page))
  }

  /** Shows what has become of an order on its page. */
  async refreshOrder({ id, metadata }: OrderModel): Promise<void> {
    for (;;) {
      const held = this.state
      const { value } = await this.repository.getOrder(id, UtilApiVersion.versionOf({ metadata }))
      if (held !== this.state) continue
      if (value) this.#change((state) => state.withOrder(value))
      return
    }
  }

  async #refreshOrdersInProgress(): Promise<void> {
    if (!(this.state instanceof OrderHistoryStateLoaded)) return
    for (const order of this.state.inProgress) await this.refreshOrder(order)
  }

  async #getPage(part: HistoryPart, pageIndex: number): Promise<OrdersPage | undefined> {
    const query = { statuses: statusesOf[part], pageIndex, size, filter: this.filter }
    return (await this.repository.getOrders(query)).value
  }

  #change(change: (state: OrderHistoryStateLoaded) => OrderHistoryState): void {
    if (this.state instanceof OrderHistoryStateLoaded) this.emit(change(this.state))
  }

  override close(): void {
    this.#stopUpdates()
    super.close()
  }
}

injector.registerFactory(OrderHistoryCubit, (get) => new OrderHistoryCubit(get(IOrdersRepository), get(OrderUpdates)))
