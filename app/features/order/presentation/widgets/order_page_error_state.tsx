import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { OrderCubit } from '../cubit/order_cubit'
import { ForCustomers } from './for_customers'

const color = 'var(--brand-deep)'

/** Tells that the order has not loaded, and tries again; guests are asked to sign in. */
export function OrderPageErrorState() {
  const cubit = useCubit(OrderCubit)
  const isMissing = useCubitState(OrderCubit, (state) => state.isMissing)
  const tryAgain = () => void cubit.getOrder()
  return (
    <ForCustomers message={translate('order_page_guest')} color={color} onSignedIn={tryAgain}>
      {isMissing ? (
        <MessagePanel isFailure message={translate('order_page_missing')} />
      ) : (
        <FailurePanel message={translate('order_page_error_message')} color={color} isImmediate onRetry={tryAgain} />
      )}
    </ForCustomers>
  )
}
