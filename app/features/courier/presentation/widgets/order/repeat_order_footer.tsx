import { useState } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import type { CourierOrderModel } from '@/app/features/order/data/models/courier_order_model'
import { OrderCubit } from '@/app/features/order/presentation/cubit/order_cubit'
import { OrderFooterButton } from '@/app/features/order/presentation/widgets/order_footer_button'
import { repeatOrder } from '../../../utils/repeat_order'

/** Begins the same errand anew. */
export function RepeatOrderFooter({ order }: { order: CourierOrderModel }) {
  const page = useCubit(OrderCubit)
  const [isLoading, setIsLoading] = useState(false)
  const repeat = async () => {
    if (isLoading) return
    setIsLoading(true)
    await repeatOrder(order, () => !page.isClosed)
    setIsLoading(false)
  }
  return <OrderFooterButton text={translate('repeat_order')} isLoading={isLoading} onTap={() => void repeat()} />
}
