import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { OrderHistoryFilter } from '../../data/models/order_history_filter'
import { IOrdersRepository } from '../../data/repositories/orders_repository'
import { statusesInProgress, type OrdersPage } from '../../data/sources/orders_remote_source'
import { finalStatuses } from '../../enums/enum_order_status'
import { newerThanState } from '../../utils/newer_than_state'
import { OrderHistoryState, type HistoryPart } from './order_history_state'
import { OrderUpdates } from './order_updates'

const size = 10
const statusesOf = { inProgress: statusesInProgress, past: finalStatuses }

/** Every order of the customer, as far as the list has been scrolled. */
export class OrderHistoryCubit extends Cubit<OrderHistoryState> {
  /** Whether the next page of the present list is on its way. */
  #isGrowing = () => false
  readonly #stopUpdates: () => void

  constructor(
    private readonly repository: IOrdersRepository,
    updates: OrderUpdates,
  ) {
    super(OrderHistoryState.loading(OrderHistoryFilter.none))
    this.#stopUpdates = updates.follow(
      (order) => this.emit(this.state.withOrder(order)),
      () => this.#refreshOrdersInProgress(),
    )
  }

  async getFirstOrders(filter = this.state.filter): Promise<void> {
    const isNewest = this.newest()
    this.emit(OrderHistoryState.loading(filter))
    const [inProgress, past] = await Promise.all([this.#getPage('inProgress'), this.#getPage('past')])
    if (!isNewest()) return
    if (!inProgress || !past) return this.emit(this.state.copyWith({ status: 'failed' }))
    this.emit(this.state.withPage('inProgress', inProgress).withPage('past', past))
  }

  /** Without an answer the list stays as it is, and whoever scrolls on asks again. */
  async getNextOrders(): Promise<void> {
    const { status, growingPart } = this.state
    if (status !== 'loaded' || !growingPart || this.#isGrowing()) return
    const isNewest = (this.#isGrowing = this.newest())
    const page = await this.#getPage(growingPart)
    if (!isNewest()) return
    this.#isGrowing = () => false
    if (page) this.emit(this.state.withPage(growingPart, page))
  }

  async #refreshOrdersInProgress(): Promise<void> {
    for (const { id, metadata } of this.state.inProgress) {
      const version = UtilApiVersion.versionOf({ metadata })
      const { value: order } = await newerThanState(this, () => this.repository.getOrder(id, version))
      if (order) this.emit(this.state.withOrder(order))
    }
  }

  async #getPage(part: HistoryPart): Promise<OrdersPage | undefined> {
    const { filter, nextPage } = this.state
    const query = { statuses: statusesOf[part], pageIndex: nextPage[part]!, size, filter }
    return (await this.repository.getOrders(query)).value
  }

  override close(): void {
    this.#stopUpdates()
    super.close()
  }
}

injector.registerFactory(OrderHistoryCubit, (get) => new OrderHistoryCubit(get(IOrdersRepository), get(OrderUpdates)))
