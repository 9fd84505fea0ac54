import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { utilShowCustomNotification } from '@/app/shared/presentation/widgets/notices/util_show_custom_notification'
import { wait } from '@/app/utils/time/wait'
import { AppMembershipsCubit } from '../presentation/cubit/app_memberships_cubit'

// The club's own pages. Without an address there is none to open.

const landing = () => injector.get(GlobalSettingsCubit).state.pricesmartSettings?.landing

export function openClubSupport(): void {
  const url = landing()?.urlContactPricesmart
  if (url) open(url, translate('pricesmart_manage_action'))
}

export function priceSmartFunctionRenew(): void {
  const url = landing()?.urlRenewMembership
  if (!url) return
  open(url, translate('pricesmart_renew_action'), async () => {
    await wait(5000)
    void injector.get(UserProfileCubit).userCheckRetry()
    utilShowCustomNotification(translate('pricesmart_pay_success'), translate('pricesmart_settings'))
  })
}

/** Calls back once the membership is paid. */
export function buyMembership(onBought: () => void): void {
  const url = landing()?.urlBuyMembership
  if (!url) return
  void injector.get(UserProfileCubit).userUpdateSettingsMembership()
  open(url, translate('pricesmart_buy_action'), onBought)
}

/** The shops of the club. */
export function openClubShops(): void {
  const corporateId = injector.get(AppMembershipsCubit).getCorporateId() ?? '61e1fdcdc1bec45d0f7d874a'
  void ZuviRouter.router.push(`/merchant_list/allcorporate/${encodeURIComponent(corporateId)}`)
}

/** The action is what customers ask for help with. */
function open(url: string, actionText: string, onPaid?: () => unknown): void {
  const { urlErrorDiamond, urlSuccessDiamond } = landing() ?? {}
  void ZuviRouter.router.push('/profile/pricesmart_webpage', {
    extra: { url, actionText, ...(onPaid && { onPaid, cancelUrl: urlErrorDiamond, successUrl: urlSuccessDiamond }) },
  })
}
