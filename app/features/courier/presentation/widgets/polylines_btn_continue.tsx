import { useRef } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { UserProfileCorporateCubit } from '@/app/features/profile/presentation/cubit/user_profile_corporate_cubit'
import {
  UserProfileCorporateStateLoaded,
  UserProfileCorporateStateLoading,
} from '@/app/features/profile/presentation/cubit/user_profile_corporate_state'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { wait } from '@/app/utils/time/wait'

/** Goes on with the errand once it is known what the customer's company allows. */
export function PolylinesBtnContinue({ onContinue }: { onContinue: () => void }) {
  const corporate = useCubit(UserProfileCorporateCubit)
  const state = useCubitState(UserProfileCorporateCubit)
  const waitsForCheck = useRef(false)
  const goOn = async () => {
    waitsForCheck.current = false
    onContinue()
    await wait(100)
    corporate.setInitial()
  }
  useCubitListener(UserProfileCorporateCubit, (state) => {
    if (state instanceof UserProfileCorporateStateLoaded && waitsForCheck.current) void goOn()
  })

  const isLoading = state instanceof UserProfileCorporateStateLoading
  const isLoaded = state instanceof UserProfileCorporateStateLoaded
  const check = () => {
    waitsForCheck.current = true
    void corporate.userCheckCorporate()
  }
  return (
    <SharedAcceptBtn
      text={translate('continue_order_detail_button')}
      height={40}
      fontSize={18}
      fontWeight={700}
      isEnabled={!isLoading && !isLoaded}
      disabledColor="var(--biz)"
      isLoading={isLoading}
      showCheck={isLoaded}
      onTap={check}
    />
  )
}
