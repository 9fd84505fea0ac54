import type { ReactNode } from 'react'
import { useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { loginBottomSheet } from '@/app/features/authentication/presentation/widgets/login_bottom_sheet'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { useSignedIn } from '@/app/utils/hooks/use_signed_in'

interface ForCustomersProps {
  /** What guests are told. */
  message: string
  color?: string
  /** Loads anew what only a customer is given. */
  onSignedIn: () => void
  /** What customers are told. */
  children: ReactNode
}

/** Stands in the place of orders that have not loaded. Guests are asked to sign in. */
export function ForCustomers({ message, color, onSignedIn, children }: ForCustomersProps) {
  const isSignedIn = useSignedIn()
  useCubitListener(UserProfileCubit, ({ status }) => {
    if (status === 'loaded') onSignedIn()
  })
  if (isSignedIn) return children
  return (
    <MessagePanel
      isFailure
      message={message}
      color={color}
      wayOut={translate('login')}
      onWayOut={() => loginBottomSheet()}
    />
  )
}
