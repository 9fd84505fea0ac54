import { useState } from 'react'
import { useCubit, useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { usePage } from '@/app/core/routes/page'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { UserProfileCorporateCubit } from '@/app/features/profile/presentation/cubit/user_profile_corporate_cubit'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'

/** Goes on with the errand once it is known what the customer's company allows. Guests have none. */
export function PolylinesBtnContinue({ onContinue }: { onContinue: () => void }) {
  const corporate = useCubit(UserProfileCorporateCubit)
  const settings = useCubit(GlobalSettingsCubit)
  const page = usePage()
  const [isChecking, setIsChecking] = useState(false)

  const goOn = () => {
    onContinue()
    void page.push('/map_routes/map-routes-step2')
  }
  const check = () => {
    if (!preferences.isLogged) return goOn()
    setIsChecking(true)
    void corporate.userCheckCorporate()
  }
  useCubitListener(UserProfileCorporateCubit, (state) => {
    if (!isChecking || state === 'loading') return
    setIsChecking(false)
    if (state !== 'loaded' || !page.isHere) return
    new ZuviAnalytics().logCourierContinueOrderDetail()
    void settings.getPaymentMethodsYappySettings()
    goOn()
  })

  return (
    <SharedAcceptBtn
      text={translate('continue_order_detail_button')}
      height={40}
      fontSize={18}
      fontWeight={700}
      isLoading={isChecking}
      onTap={check}
    />
  )
}
