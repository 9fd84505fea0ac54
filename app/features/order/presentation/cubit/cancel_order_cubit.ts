import { injector } from '@/app/core/DI/service_locator'
import { mayHaveHappened, OrderAlreadyCancelledFailure } from '@/app/core/error/failures'
import { others, ReasonCubit } from '@/app/shared/presentation/cubit/reason_cubit'
import { lookUp } from '@/app/utils/calls/look_up'
import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { wait } from '@/app/utils/time/wait'
import type { OrderModel } from '../../data/models/order_model'
import { ICancelOrderRepository } from '../../data/repositories/cancel_order_repository'
import { IOrdersRepository } from '../../data/repositories/orders_repository'
import { isOrderCancelled } from '../../enums/enum_order_status'

type Cancellation = 'cancelled' | 'too late' | 'failed' | 'unknown'

/** How long the outcome may wait for the reasons. */
const patienceMs = 2000

/** Cancels one order, then tells why. */
export class CancelOrderCubit extends ReasonCubit {
  constructor(
    private readonly repository: ICancelOrderRepository,
    private readonly orders: IOrdersRepository,
  ) {
    super({ minLength: 10 })
  }

  /** The reasons come along; without them the order is cancelled all the same. */
  async cancelOrder(order: OrderModel): Promise<Cancellation> {
    this.change({ isWorking: true })
    const asked = this.repository.getReasonsForCancelingOrder()
    const outcome = await this.#cancel(order)
    const { value: reasons = [] } = (await Promise.race([asked, wait(patienceMs)])) ?? {}
    this.change({ isWorking: false, reasons })
    return outcome
  }

  /** This attempt may have come to its end without an answer, or one before it. */
  async #cancel(order: OrderModel): Promise<Cancellation> {
    const { failure } = await this.repository.cancelOrder(order)
    if (!failure) return 'cancelled'
    const { value: latest } = (await lookUp(this.orders.getOrder(order.id, UtilApiVersion.versionOf(order)))) ?? {}
    if (latest && isOrderCancelled(latest.orderStatus)) return 'cancelled'
    if (failure instanceof OrderAlreadyCancelledFailure) return 'too late'
    return mayHaveHappened(failure) ? 'unknown' : 'failed'
  }

  /** Gives whether it has arrived. */
  async sendReasonForCancelingOrder(order: OrderModel): Promise<boolean> {
    const { selectedReason, otherReason } = this.state
    this.change({ isWorking: true })
    const reason = otherReason ? `${others} - ${otherReason}` : selectedReason
    const { failure } = await this.repository.sendReasonForCancelingOrder(order, reason)
    this.change({ isWorking: false })
    return !failure
  }
}

injector.registerFactory(
  CancelOrderCubit,
  (get) => new CancelOrderCubit(get(ICancelOrderRepository), get(IOrdersRepository)),
)
