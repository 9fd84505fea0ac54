/*
 * Leads from the map to the second step of the errand. Logged-in customers first wait for the
 * check of their company, while guests go straight on. Both paths end in goOn.
 */
import { useState } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { usePage } from '@/app/core/routes/page'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'

/** Goes on with the errand once it is known what the customer's company allows. Guests have none. */
export function PolylinesBtnContinue({ onContinue }: { onContinue: () => void }) {
  const profile = useCubit(UserProfileCubit)
  const settings = useCubit(GlobalSettingsCubit)
  const page = usePage()
  const [isChecking, setIsChecking] = useState(false)

  const check = async () => {
    setIsChecking(true)
    await profile.userCheckCorporate()
    setIsChecking(false)
    // Looked at after the wait, not before: without a user, or once the customer has left the
    // page, nothing is opened.
    if (!profile.user || !page.isHere) return
    new ZuviAnalytics().logCourierContinueOrderDetail()
    // Started without waiting, so a slow answer does not hold up the next page.
    void settings.getPaymentMethodsYappySettings()
    goOn()
  }
  // The caller is told first, so the map has dropped its selected stop before the next page covers
  // it.
  const goOn = () => {
    onContinue()
    void page.push('/map_routes/map-routes-step2')
  }
  return (
    <SharedAcceptBtn
      text={translate('continue_order_detail_button')}
      height={40}
      fontSize={18}
      fontWeight={700}
      isLoading={isChecking}
      onTap={() => (preferences.isLogged ? void check() : goOn())}
    />
  )
}
