import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { loginBottomSheet } from '@/app/features/authentication/presentation/widgets/login_bottom_sheet'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { useSignedIn } from '@/app/utils/hooks/use_signed_in'
import { OrderCubit } from '../cubit/order_cubit'

/** Tells that the order has not loaded, and tries again; guests are asked to sign in. */
export function OrderPageErrorState() {
  const cubit = useCubit(OrderCubit)
  const isMissing = useCubitState(OrderCubit, (state) => state.isMissing)
  const isSignedIn = useSignedIn()
  const tryAgain = () => void cubit.getOrder()
  useCubitListener(UserProfileCubit, ({ status }) => {
    if (status === 'loaded') tryAgain()
  })
  if (!isSignedIn)
    return (
      <MessagePanel
        isFailure
        message={translate('order_page_guest')}
        color="var(--brand-deep)"
        wayOut={translate('login')}
        onWayOut={() => loginBottomSheet()}
      />
    )
  if (isMissing) return <MessagePanel isFailure message={translate('order_page_missing')} />
  return (
    <FailurePanel
      message={translate('order_page_error_message')}
      color="var(--brand-deep)"
      isImmediate
      onRetry={tryAgain}
    />
  )
}
