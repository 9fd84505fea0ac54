import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { DeeplinksCubit } from '@/app/features/deeplinks/presentation/cubit/deeplinks_cubit'
import { DeeplinksStateLoaded } from '@/app/features/deeplinks/presentation/cubit/deeplinks_state'
import { utilShowDeeplinksDialog } from '@/app/features/deeplinks/presentation/widgets/deeplink_content'
import { utilsNavigationUri } from '@/app/features/deeplinks/utils/utils_navigation_uri'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { handleMembershipValidationsOnNavigation } from '@/app/features/marketplace/memberships/utils/membership_gate'
import { ActionType, BannerTarget, type Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { coverWhile } from '@/app/shared/presentation/widgets/overlay/cover_while'
import { shareRunning } from '@/app/utils/calls/share_running'
import { openOutside } from '@/app/utils/navigation/open_outside'

/** Opens what a banner advertises, unless another one is still at that. */
export const runBannerAction = shareRunning(async (banner: Banners) => actions[banner.actionType](banner))

const actions: Record<ActionType, (banner: Banners) => unknown> = {
  [ActionType.static]: () => {},
  [ActionType.web]: ({ settings }) => {
    const { href, target } = settings?.url ?? {}
    if (href === undefined) return
    if (target === BannerTarget.self) return utilsNavigationUri(href)
    if (target === BannerTarget.blank) return openOutside(href)
  },
  [ActionType.merchantList]: (banner) => {
    new ZuviAnalytics().logBannerMerchantsList(banner)
    openMerchants(banner)
  },
  [ActionType.merchantDetail]: openMerchant,
}

function openMerchants(banner: Banners): void {
  void ZuviRouter.router.push(`/merchant_list/banner/${encodeURIComponent(banner.id ?? '')}`, { extra: banner })
}

async function openMerchant(banner: Banners): Promise<void> {
  new ZuviAnalytics().logBannerMerchant(banner)
  const [id] = banner.actionSettings?.merchantsList ?? []
  const found = id === undefined ? undefined : await coverWhile(injector.get(DeeplinksCubit).getMerchantById(id))
  // The customer has turned to something else.
  if (id !== undefined && !found) return
  // The list asks for the place that is missing.
  if (!injector.get(LocationManagerCubit).location) openMerchants(banner)
  else if (!(found instanceof DeeplinksStateLoaded)) void utilShowDeeplinksDialog()
  else {
    injector.get(DeeplinksCubit).select(found)
    handleMembershipValidationsOnNavigation(() => void ZuviRouter.router.push('/merchant_details'), found.merchant)
  }
}
