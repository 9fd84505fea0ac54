import { injector } from '@/app/core/DI/service_locator'
import { untilTold } from '@/app/core/routes/until_told'
import { OrderCreationCubit } from '../presentation/cubit/order_creation_cubit'
import { tellOrderCreation } from './tell_order_creation'

interface CreationOptions {
  forceUpdate?: boolean
  /** There is an answer, of which the customer is about to hear. */
  onAnswer?: () => void
}

/** Creates the order that the customer has confirmed, and tells what has become of it, wherever they are by then. */
export function createMarketOrder({ forceUpdate, onAnswer }: CreationOptions = {}): Promise<void> {
  return untilTold(async () => {
    const outcome = await injector.get(OrderCreationCubit).getOrderConfirmation({ forceUpdate })
    onAnswer?.()
    if (outcome) await tellOrderCreation(outcome, (options) => void createMarketOrder(options))
  })
}
