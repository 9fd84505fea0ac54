import { injector } from '@/app/core/DI/service_locator'
import { OrderAlreadyCancelledFailure } from '@/app/core/error/failures'
import { others, ReasonCubit } from '@/app/shared/presentation/cubit/reason_cubit'
import type { OrderModel } from '../../data/models/order_model'
import { ICancelOrderRepository } from '../../data/repositories/cancel_order_repository'

/** Cancels one order, then tells why. */
export class CancelOrderCubit extends ReasonCubit {
  constructor(private readonly repository: ICancelOrderRepository) {
    super({ minLength: 10 })
  }

  /** The reasons come along; without them the order is cancelled all the same. */
  async cancelOrder(order: OrderModel): Promise<'cancelled' | 'too late' | 'failed'> {
    this.change({ isWorking: true })
    const [{ failure }, { value: reasons = [] }] = await Promise.all([
      this.repository.cancelOrder(order),
      this.repository.getReasonsForCancelingOrder(),
    ])
    this.change({ isWorking: false, reasons })
    if (!failure) return 'cancelled'
    return failure instanceof OrderAlreadyCancelledFailure ? 'too late' : 'failed'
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

injector.registerFactory(CancelOrderCubit, (get) => new CancelOrderCubit(get(ICancelOrderRepository)))
