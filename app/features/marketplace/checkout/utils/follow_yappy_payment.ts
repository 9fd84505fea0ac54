import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { OrdersInProgressCubit } from '@/app/features/order/presentation/cubit/orders_in_progress_cubit'
import { finishYappyPayment, isPaying } from './finish_yappy_payment'

interface YappyPayment {
  /** That of the order. */
  id: string
  cancelUrl: string
  successUrl: string
}

/** Ends a payment when its page opens an address that says so. Whatever speaks of a cancellation goes before all else. */
export function followYappyPayment(address: string, { id, cancelUrl, successUrl }: YappyPayment): void {
  // Yappy may also lead on while its page moves away, and would close what has opened since.
  if (!isPaying()) return
  const marks = ['/order/error', 'status=canceled', ...AppEndpoints.yappyBridges]
  if (address === cancelUrl || marks.some((mark) => mark && address.includes(mark))) {
    injector.get(OrdersInProgressCubit).removeCanceledYappyOrder(id)
    ZuviRouter.popUntil('/market_checkout')
  } else if (address === successUrl) finishYappyPayment(id)
}
