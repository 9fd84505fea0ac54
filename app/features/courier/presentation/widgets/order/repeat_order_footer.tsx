/*
 * Repeats an order that is over, from a button in the footer. The button shows that it is loading
 * until repeatOrder has finished.
 */
import { useState } from 'react'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import type { CourierOrderModel } from '@/app/features/order/data/models/courier_order_model'
import { OrderFooterButton } from '@/app/features/order/presentation/widgets/order_footer_button'
import { repeatOrder } from '../../../utils/repeat_order'

/** Begins the same errand anew. */
export function RepeatOrderFooter({ order }: { order: CourierOrderModel }) {
  const page = usePage()
  const [isLoading, setIsLoading] = useState(false)
  const repeat = async () => {
    // Drops further taps while a repeat is running, so that the errand is not begun twice.
    if (isLoading) return
    setIsLoading(true)
    // The page is passed as a question, not an answer, because the customer may leave while this
    // is running.
    await repeatOrder(order, () => page.isHere)
    setIsLoading(false)
  }
  return <OrderFooterButton text={translate('repeat_order')} isLoading={isLoading} onTap={() => void repeat()} />
}
