import { injector } from '@/app/core/DI/service_locator'
import { ServerFailure, type Failures } from '@/app/core/error/failures'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { ZuviRouter } from '@/app/core/routes/router'
import { loginBottomSheet } from '@/app/features/authentication/presentation/widgets/login_bottom_sheet'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { coverWhile } from '@/app/shared/presentation/widgets/overlay/cover_while'
import type { MembershipModel } from '../data/models/memberships_list_model'
import { IMembershipLinkingRepository } from '../data/repositories/membership_linking_repository'
import { AppMembershipsCubit } from '../presentation/cubit/app_memberships_cubit'
import { priceSmartOnboarding } from '../presentation/widgets/price_smart_onboarding'
import { showClubMessage } from '../presentation/widgets/show_club_message'
import { getActiveMemberShip } from './active_membership'
import { utilMembershipValidationErrorHandler } from './util_membership_validation_error_handler'

/** Lets members go on to what they were about to open, and everybody else become one. */
export async function enterClub(club: MembershipModel, proceed: () => void): Promise<void> {
  if (!preferences.isLogged) return askToSignIn(() => void enterClub(club, proceed))
  const checked = await coverWhile(check(club))
  if (!checked) return
  const { isWelcome, failure } = checked
  if (isWelcome) proceed()
  else if (failure) utilMembershipValidationErrorHandler(failure)
  else priceSmartOnboarding({ provider: club, isFromProfile: false, onContinue: proceed })
}

/** Whether the club lets the customer in, or why not if there is a membership. */
async function check({ handle = '', linkedId }: MembershipModel): Promise<{ isWelcome: boolean; failure?: Failures }> {
  const userProfile = injector.get(UserProfileCubit)
  const unknown = await userProfile.userCheckRetry()
  const { memberships, membershipsRetry } = userProfile.user?.settings ?? {}
  const isExempt = memberships?.exceptions?.includes(handle) ?? false
  const mayWait = preferences.isRetryNavigate && membershipsRetry?.pricesmart?.isRetry
  if (isExempt || mayWait) return { isWelcome: true }
  // Who may be a member must not be led to buy a membership.
  if (!getActiveMemberShip()) return { isWelcome: false, failure: unknown }
  // Nor must who has just renewed one be asked to pay it again.
  const untold = await userProfile.tellPurchases()
  const { failure } = await injector.get(IMembershipLinkingRepository).isMembershipValid(linkedId)
  return { isWelcome: !failure, failure: failure && (untold ?? failure) }
}

/** Leads from the profile to the customer's membership, or to a new one. */
export async function openMembership(): Promise<void> {
  const open = () => void ZuviRouter.router.push('/profile/pricesmart_membership')
  if (getActiveMemberShip()) return open()
  const memberships = injector.get(AppMembershipsCubit)
  const asked = await coverWhile(
    Promise.all([injector.get(UserProfileCubit).userCheckRetry(), memberships.getAppMemberships()]),
  )
  if (!asked) return
  const { merchantsWithMemberships: clubs } = memberships.state
  if (getActiveMemberShip() || clubs?.enabled === false) return open()
  const [failure] = asked
  if (failure || !clubs) return utilMembershipValidationErrorHandler(failure ?? new ServerFailure())
  const provider = clubs.availableMemberships.find(({ handle }) => handle?.toLowerCase().includes('pricesmart'))
  priceSmartOnboarding({ provider, isFromProfile: true, onContinue: open })
}

function askToSignIn(onSignedIn: () => void): void {
  showClubMessage({
    title: translate('pricesmart_login_title'),
    body: translate('pricesmart_login_content'),
    buttons: [
      [translate('login'), () => loginBottomSheet({ executeOnPricesmartSucessfull: onSignedIn })],
      [translate('btn_back_name')],
    ],
  })
}
