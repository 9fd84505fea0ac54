import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { OrderCubit } from '../cubit/order_cubit'

/** Tells that the order has not loaded, and tries again. */
export function OrderPageErrorState() {
  const cubit = useCubit(OrderCubit)
  return (
    <FailurePanel
      message={translate('order_page_error_message')}
      color="var(--brand-deep)"
      isImmediate
      onRetry={() => void cubit.getOrder()}
    />
  )
}
