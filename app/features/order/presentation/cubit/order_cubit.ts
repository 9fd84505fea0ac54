import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { isMissing } from '@/app/core/error/failures'
import { shareRunning } from '@/app/utils/calls/share_running'
import type { OrderModel } from '../../data/models/order_model'
import { IOrdersRepository } from '../../data/repositories/orders_repository'
import { EnumOrderStatus } from '../../enums/enum_order_status'
import { EnumOrderType } from '../../enums/enum_order_type'
import { newerThanState } from '../../utils/newer_than_state'
import { OrderState, type KnownOrder } from './order_state'
import { OrderUpdates } from './order_updates'

/** The order of the page that is open. */
export class OrderCubit extends Cubit<OrderState> {
  #stopUpdates = () => {}

  constructor(
    private readonly repository: IOrdersRepository,
    private readonly updates: OrderUpdates,
  ) {
    super(new OrderState({ known: { orderId: '' }, hasFailed: false }))
  }

  /** Shows the order as it is known, and asks for the newest state of it. */
  initialize(known: KnownOrder, order?: OrderModel): void {
    this.#change({ known, order })
    this.#stopUpdates = this.updates.follow(
      (order) => this.#hearOf(order),
      () => this.getOrder({ executeLoading: false }),
    )
    void this.getOrder()
  }

  async getOrder({ executeLoading = true } = {}): Promise<void> {
    if (executeLoading) this.#change({ hasFailed: false })
    const { value: order, failure } = await this.#fetch()
    if (order) this.updateOrder(order)
    else if (!this.state.order) this.#change({ hasFailed: true, isMissing: isMissing(failure) })
  }

  updateOrder(order: OrderModel): void {
    this.#change({ order, hasFailed: false })
    this.updates.tell(order)
  }

  readonly #fetch = shareRunning(() => {
    const { known, order } = this.state
    const version = known.apiVersion ?? order?.metadata?.apiVersion
    return newerThanState(this, () => this.repository.getOrder(known.orderId, version))
  })

  #hearOf(order: OrderModel): void {
    const held = this.state.order
    if (order === held || order.id !== this.state.known.orderId) return
    this.#change({ order, hasFailed: false })
    // The news that a courier has taken over don't tell who it is.
    const takeover = order.type === EnumOrderType.courier ? EnumOrderStatus.assigned : EnumOrderStatus.dispatched
    if (held && held.orderStatus !== order.orderStatus && order.orderStatus === takeover) void this.getOrder()
  }

  #change(changes: Partial<OrderState>): void {
    this.emit(this.state.copyWith(changes))
  }

  override forgetCustomer(): void {
    this.#change({ order: undefined, hasFailed: true })
  }

  override close(): void {
    this.#stopUpdates()
    super.close()
  }
}

injector.registerFactory(OrderCubit, (get) => new OrderCubit(get(IOrdersRepository), get(OrderUpdates)))
