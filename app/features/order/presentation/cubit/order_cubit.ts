import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { shareRunning } from '@/app/utils/calls/share_running'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import type { OrderModel } from '../../data/models/order_model'
import { IOrdersRepository } from '../../data/repositories/orders_repository'
import { EnumOrderStatus } from '../../enums/enum_order_status'
import { EnumOrderType } from '../../enums/enum_order_type'
import { OrderStateError, OrderStateInitial, OrderStateLoaded, OrderStateLoading, type OrderState } from './order_state'
import { OrderUpdates } from './order_updates'

/** What is known of an order before it has loaded. */
export interface KnownOrder {
  readonly orderId: string
  readonly currentState?: EnumOrderStatus
  readonly orderType?: EnumOrderType
  readonly orderNumber?: string
  readonly apiVersion?: EnumApisVersion
}

/** The order of the page that is open. Once there is one, it stays until a newer state of it comes. */
export class OrderCubit extends Cubit<OrderState> {
  order: OrderModel | undefined
  #known: KnownOrder = { orderId: '' }
  #stopUpdates = () => {}

  constructor(
    private readonly repository: IOrdersRepository,
    private readonly updates: OrderUpdates,
  ) {
    super(new OrderStateInitial())
  }

  get status(): EnumOrderStatus {
    return this.order?.orderStatus ?? this.#known.currentState ?? EnumOrderStatus.accepted
  }

  get type(): EnumOrderType {
    return this.order?.type ?? this.#known.orderType ?? EnumOrderType.merchant
  }

  /** The number that customers read. */
  get orderNumber(): string | undefined {
    return this.order?.orderId ?? this.#known.orderNumber
  }

  initialize(known: KnownOrder): void {
    this.#known = known
    this.#stopUpdates = this.updates.follow(
      (order) => this.#hearOf(order),
      () => this.getOrder({ executeLoading: false }),
    )
    void this.getOrder()
  }

  async getOrder({ executeLoading = true } = {}): Promise<void> {
    if (executeLoading && !this.order) this.emit(new OrderStateLoading())
    const order = await this.#fetch()
    if (order) this.updateOrder(order)
    else if (!this.order) this.emit(new OrderStateError())
  }

  updateOrder(order: OrderModel): void {
    this.order = order
    this.emit(new OrderStateLoaded(order))
  }

  /** What was asked for before the latest change may be older than that. */
  readonly #fetch = shareRunning(async (): Promise<OrderModel | undefined> => {
    const { orderId, apiVersion = EnumApisVersion.v2 } = this.#known
    for (;;) {
      const held = this.order
      const { value } = await this.repository.getOrder(orderId, apiVersion)
      if (held === this.order || this.isClosed) return value
    }
  })

  #hearOf(order: OrderModel): void {
    if (order.id !== this.#known.orderId) return
    const isNews = this.order !== undefined && this.order.orderStatus !== order.orderStatus
    this.updateOrder(order)
    // The news that a courier has taken over don't tell who it is.
    const takeover = order.type === EnumOrderType.courier ? EnumOrderStatus.assigned : EnumOrderStatus.dispatched
    if (isNews && order.orderStatus === takeover) void this.getOrder()
  }

  override forgetCustomer(): void {
    this.order = undefined
    this.emit(new OrderStateError())
  }

  override close(): void {
    this.#stopUpdates()
    super.close()
  }
}

injector.registerFactory(OrderCubit, (get) => new OrderCubit(get(IOrdersRepository), get(OrderUpdates)))
