import { useState } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { AppLockedCubit } from '@/app/features/app_lock/presentation/cubit/app_locked_cubit'
import { useAreCouriersLocked } from '@/app/features/app_lock/utils/app_lock_listeners'
import { explainLock } from '@/app/features/app_lock/utils/explain_lock'
import type { CourierOrderModel } from '@/app/features/order/data/models/courier_order_model'
import { OrderFooterButton } from '@/app/features/order/presentation/widgets/order_footer_button'
import { repeatOrder } from '../../../utils/repeat_order'

/** Begins the same errand anew. */
export function RepeatOrderFooter({ order }: { order: CourierOrderModel }) {
  const page = usePage()
  const appLocked = useCubit(AppLockedCubit)
  const isLocked = useAreCouriersLocked()
  const [isLoading, setIsLoading] = useState(false)
  const repeat = async () => {
    if (isLocked) return explainLock(appLocked)
    if (isLoading) return
    setIsLoading(true)
    await repeatOrder(order, () => page.isHere)
    setIsLoading(false)
  }
  return <OrderFooterButton text={translate('repeat_order')} isLoading={isLoading} onTap={() => void repeat()} />
}
