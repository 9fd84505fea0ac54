import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import type { Close } from '@/app/core/routes/page_stack'
import { ZuviRouter } from '@/app/core/routes/router'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { SharedSheetCustomDialog } from '@/app/shared/presentation/widgets/dialogs/shared_sheet_custom_dialog'
import { untilTold } from '@/app/shared/presentation/widgets/overlay/until_told'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import { loginBottomSheet } from '../presentation/widgets/login_bottom_sheet'

/** The pages that show guests nothing, not even how to go on. An address half entered waits for them, as does a payment. */
const ofCustomers = /^\/(profile(?!\/(favorite_locations\/form|pricesmart_webpage))|details_route|debt_details)\b/

/** The session can't be renewed: the app goes on as with any guest, and offers to sign in again if there is an account. */
export async function endSession(): Promise<void> {
  const userProfile = injector.get(UserProfileCubit)
  const hasExpired = !userProfile.isPerhapsDeleted
  await userProfile.logout({ hasExpired })
  if (hasExpired) void offerSignIn()
}

async function offerSignIn(): Promise<void> {
  // The app may still be starting.
  await ZuviRouter.homeOpened()
  // What lies on a page goes with it; other pages stay, with all that has been entered there.
  let isOwn = false
  for (const entry of ZuviRouter.router.state) {
    if (entry.location) isOwn = ofCustomers.test(entry.location)
    if (isOwn && !entry.isKept && !entry.isGate) ZuviRouter.router.remove(entry)
  }
  // Told so, it stays to be read, also over the page that news of an order may be opening.
  await untilTold(async () => {
    void utilShowAlertDialog((close) => <SessionEnded close={close} />, { isDismissible: true })
  })
}

function SessionEnded({ close }: { close: Close }) {
  return (
    <SharedSheetCustomDialog
      title={translate('session_ended_title')}
      body={translate('session_ended_text')}
      btnName={translate('login')}
      onPressed={() => {
        close()
        loginBottomSheet()
      }}
      secondBtnName={translate('route_delete_point_cancel')}
      onPressedSecondBtn={close}
    />
  )
}
