import { injector } from '@/app/core/DI/service_locator'
import type { Close } from '@/app/core/routes/page_stack'
import { ZuviRouter } from '@/app/core/routes/router'
import { OrderCreationCubit } from '../presentation/cubit/order_creation_cubit'
import { tellOrderCreation } from './tell_order_creation'

interface CreationOptions {
  forceUpdate?: boolean
  /** There is an answer, of which the customer is about to hear. */
  onAnswer?: () => void
}

/**
 * Creates the order that the customer has confirmed, and tells what has become of it, wherever they are by then. Until
 * there is an answer they can touch nothing, and not go back.
 */
export async function createMarketOrder({ forceUpdate, onAnswer }: CreationOptions = {}): Promise<void> {
  const creation = injector.get(OrderCreationCubit).getOrderConfirmation({ forceUpdate })
  const cover = (close: Close) => {
    void creation.then(() => close())
    return null
  }
  void ZuviRouter.router.show(cover, { kind: 'dialog', isDismissible: false, barrierColor: 'transparent' })
  const outcome = await creation
  onAnswer?.()
  if (outcome) tellOrderCreation(outcome, (options) => void createMarketOrder(options))
}
