import { injector } from '@/app/core/DI/service_locator'
import type { Page } from '@/app/core/routes/page'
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

/** Opens what a banner of a page advertises, unless another one is still at that. */
export const runBannerAction = shareRunning(async (banner: Banners, page: Page) =>
  actions[banner.actionType](banner, page),
)

const actions: Record<ActionType, (banner: Banners, page: Page) => unknown> = {
  [ActionType.static]: () => {},
  [ActionType.web]: ({ settings }) => {
    const { href, target } = settings?.url ?? {}
    if (href === undefined) return
    if (target === BannerTarget.self) return utilsNavigationUri(href)
    if (target === BannerTarget.blank) return openOutside(href)
  },
  [ActionType.merchantList]: (banner, page) => {
    new ZuviAnalytics().logBannerMerchantsList(banner)
    openMerchants(banner, page)
  },
  [ActionType.merchantDetail]: openMerchant,
}

function openMerchants(banner: Banners, page: Page): void {
  void page.push(`/merchant_list/banner/${encodeURIComponent(banner.id ?? '')}`, { extra: banner })
}

async function openMerchant(banner: Banners, page: Page): Promise<void> {
  new ZuviAnalytics().logBannerMerchant(banner)
  const [id] = banner.actionSettings?.merchantsList ?? []
  const found = id === undefined ? undefined : await coverWhile(injector.get(DeeplinksCubit).getMerchantById(id))
  // The customer has turned to something else.
  if ((id !== undefined && !found) || !page.isHere) return
  // The list asks for the place that is missing.
  if (!injector.get(LocationManagerCubit).location) openMerchants(banner, page)
  else if (!(found instanceof DeeplinksStateLoaded)) void utilShowDeeplinksDialog()
  else {
    injector.get(DeeplinksCubit).select(found)
    handleMembershipValidationsOnNavigation(() => void page.push('/merchant_details'), found.merchant)
  }
}
