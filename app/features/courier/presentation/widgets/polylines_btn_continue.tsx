import { useRef } from 'react'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { ZuviRouter } from '@/app/core/routes/router'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { UserProfileCorporateCubit } from '@/app/features/profile/presentation/cubit/user_profile_corporate_cubit'
import {
  UserProfileCorporateStateLoaded,
  UserProfileCorporateStateLoading,
} from '@/app/features/profile/presentation/cubit/user_profile_corporate_state'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { wait } from '@/app/utils/time/wait'

/** Goes on with the errand once it is known what the customer's company allows. Guests have none. */
export function PolylinesBtnContinue({ onContinue }: { onContinue: () => void }) {
  const corporate = useCubit(UserProfileCorporateCubit)
  const settings = useCubit(GlobalSettingsCubit)
  const state = useCubitState(UserProfileCorporateCubit)
  const waitsForCheck = useRef(false)

  const goOn = () => {
    onContinue()
    void ZuviRouter.router.push('/map_routes/map-routes-step2')
  }
  const check = () => {
    if (!preferences.isLogged) return goOn()
    waitsForCheck.current = true
    void corporate.userCheckCorporate()
  }
  const goOnChecked = async () => {
    waitsForCheck.current = false
    new ZuviAnalytics().logCourierContinueOrderDetail()
    void settings.getPaymentMethodsYappySettings()
    goOn()
    await wait(100)
    corporate.setInitial()
  }
  useCubitListener(UserProfileCorporateCubit, (state) => {
    if (state instanceof UserProfileCorporateStateLoaded && waitsForCheck.current) void goOnChecked()
  })

  const isLoading = state instanceof UserProfileCorporateStateLoading
  const isLoaded = state instanceof UserProfileCorporateStateLoaded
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
