import { injector } from '@/app/core/DI/service_locator'
import { untilTold } from '@/app/core/routes/until_told'
import { OrderCourierCubit } from '../presentation/cubit/order_courier_cubit'
import { tellOrderCourier } from './tell_order_courier'

/** Orders the errand, and tells what has become of it, wherever the customer is by then. */
export function createCourierOrder(options?: { forceUpdate: boolean }): Promise<void> {
  return untilTold(async () => {
    const outcome = await injector.get(OrderCourierCubit).createOrder(options)
    if (outcome) await tellOrderCourier(outcome, (options) => void createCourierOrder(options))
  })
}
