import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { AppLogger } from '@/app/core/logger/zuvi_logger'
import type { OptionsFor } from '@/app/core/routes/route'
import { ZuviRouter } from '@/app/core/routes/router'
import { openErrand } from '@/app/features/courier/open_errand'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { deliveryPlaceIn } from '@/app/features/location/utils/delivery_place_in'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { handleMembershipValidationsOnNavigation } from '@/app/features/marketplace/memberships/utils/membership_gate'
import { ItemDetailsPageFromEnum } from '@/app/features/marketplace/merchant_item/enums/item_details_page_from_enum'
import { SelectedItemCubit } from '@/app/features/marketplace/merchant_item/presentation/cubit/selected_item_cubit'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { MerchantListCorporateCubit } from '@/app/features/marketplace/merchants/presentation/cubit/merchant_list_corporate_cubit'
import { MerchantListCorporateItemsCubit } from '@/app/features/marketplace/merchants/presentation/cubit/merchant_list_corporate_items_cubit'
import { SelectedMerchantCubit } from '@/app/features/marketplace/merchants/presentation/cubit/selected_merchant_cubit'
import { itemFoundWith } from '@/app/features/marketplace/shared/utils/util_next_catalog'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'
import { coverWhile } from '@/app/shared/presentation/widgets/overlay/cover_while'
import { goToBussinessType } from '@/app/utils/navigation/go_to_bussiness_type'
import { DeeplinksCubit } from '../presentation/cubit/deeplinks_cubit'
import { DeeplinksStateError } from '../presentation/cubit/deeplinks_state'
import { UrlcubitCubit } from '../presentation/cubit/urlcubit_cubit'
import { readDeeplink } from './deeplink'
import { notifyOfLink } from './notify_of_link'

/** Counts the links. What comes late for one of them must not open over what a later one has opened. */
let links = 0

/** What a link leads to, once that has been found. */
type Opening = (() => void) | undefined

/** Opens what a link leads to, over the home page. All else closes only then: many a link leads nowhere. */
export async function utilsNavigationUri(uri: string): Promise<void> {
  const current = ++links
  const isLast = () => current === links
  AppLogger.info(`Deeplink: URL ${uri}`)
  const open = await coverWhile(find(uri, isLast), { isOfLink: true })
  if (isLast()) open?.()
}

async function find(uri: string, isLast: () => boolean): Promise<Opening> {
  const link = await expand(uri)
  if (link === undefined) return tellFailure
  const deeplink = readDeeplink(link)
  if (!isLast() || !deeplink) return undefined
  forgetFormerLink()
  switch (deeplink.kind) {
    case 'order': {
      const { returnFromYappy } = await import('@/app/features/marketplace/checkout/utils/finish_yappy_payment')
      return () => returnFromYappy(deeplink.id)
    }
    case 'home':
      return () => {
        ZuviRouter.popUntil('/home')
        injector.get(TabsnavigationCubit).navigateToIndex(0)
      }
    case 'corporate_item':
      return findCorporateItem(deeplink.corporateId, deeplink.parentItemId, isLast)
    case 'corporate':
      await findDeliveryPlace()
      return () => {
        injector.get(MerchantListCorporateCubit).emitInitial()
        open(`/merchant_list/corporate/${encodeURIComponent(deeplink.id)}`)
      }
    case 'courier':
      return () => {
        new ZuviAnalytics().logDeeplinkCourier()
        void openErrand()
      }
    case 'banner':
      await findDeliveryPlace()
      return () => open(`/merchant_list/banner/${encodeURIComponent(deeplink.id)}`)
    case 'merchant':
      return findMerchant(deeplink.id, isLast)
    case 'category':
      return () => openCategory(deeplink.businessTypeId, deeplink.categoryId)
  }
}

/** What it was still looking for is not wanted any more. */
function forgetFormerLink(): void {
  injector.get(DeeplinksCubit).emitInitial()
  const items = injector.get(MerchantListCorporateItemsCubit)
  if (items.state.status === 'loading') items.emitInitial()
}

/** The whole form of a short link, if it has one; any other link as it is. */
async function expand(link: string): Promise<string | undefined> {
  if (!AppEndpoints.shortLinkMarkers.some((marker) => link.includes(marker))) return link
  const urls = injector.get(UrlcubitCubit)
  const [path = ''] = link.split(/[?#]/)
  await urls.getFullUrlByShortLink(path.split('/').at(-1) ?? '')
  return urls.state.url
}

async function findMerchant(id: string, isLast: () => boolean): Promise<Opening> {
  const isPlaceKnown = await findDeliveryPlace()
  if (!isLast()) return undefined
  if (!isPlaceKnown) return () => void notifyOfLink(translate('location_not_avaliable'), { duration: 8000 })
  const deeplinks = injector.get(DeeplinksCubit)
  const outcome = await deeplinks.getMerchantById(id)
  if (outcome instanceof DeeplinksStateError) return tellFailure
  // Home tells why it stays closed.
  if (!outcome?.isOpenable) return undefined
  const { merchant, availableAtLocation } = outcome
  const show = () => {
    ZuviRouter.popUntil('/home')
    if (!availableAtLocation) goToBussinessType(injector.get(TabsnavigationCubit), merchant.businessType ?? '')
    deeplinks.select(outcome)
    open('/merchant_details')
  }
  return () => openToCustomer(merchant, show)
}

/** A link that starts the app comes before the place to deliver to is known, if it can be found at all. */
async function findDeliveryPlace(): Promise<boolean> {
  const manager = injector.get(LocationManagerCubit)
  await manager.until((state) => deliveryPlaceIn(state) !== 'finding')
  return manager.location !== undefined
}

async function findCorporateItem(corporateId: string, parentItemId: string, isLast: () => boolean): Promise<Opening> {
  const items = injector.get(MerchantListCorporateItemsCubit)
  const tabs = injector.get(TabsnavigationCubit)
  await findDeliveryPlace()
  if (!isLast()) return undefined
  await items.initialize(corporateId, parentItemId)
  const { status, merchants } = items.state
  if (status === 'failed') return tellFailure
  if (status === 'not_near') {
    const corporate = injector.get(MerchantListCorporateCubit)
    await corporate.initialize(corporateId)
    const { merchants, corporate: brand } = corporate.state
    return merchants?.length ? undefined : () => goToBussinessType(tabs, brand?.businessType ?? '')
  }
  const [merchant] = merchants
  if (!merchant) return undefined
  const item = itemFoundWith(merchant)
  if (!item) return tellFailure

  return () => {
    const { businessType = '' } = merchant
    ZuviRouter.popUntil('/home')
    if (merchants.every((other) => other.businessType === merchant.businessType)) goToBussinessType(tabs, businessType)
    const color = BusinessTypeConstanst.getColorFromBusinessId(businessType)
    injector.get(SelectedMerchantCubit).selectMerchantAndColor(color, merchant)
    injector.get(SelectedItemCubit).setSelectedItem(true, !merchant.isClosed, item)
    if (merchants.length > 1) {
      new ZuviAnalytics().logDeeplinkCorporateListToItem(corporateId)
      return open('/merchant_list/corporate')
    }
    injector.get(CartCubit).setMerchant(merchant)
    openToCustomer(merchant, () => open('/item_details', { extra: { enum: ItemDetailsPageFromEnum.deeplink } }))
  }
}

function openCategory(businessTypeId: string, categoryId: string): void {
  const tab = BusinessTypeConstanst.utilGetTabIndexFromBusinessType(businessTypeId)
  if (tab < 0) return tellFailure()
  ZuviRouter.popUntil('/home')
  injector.get(TabsnavigationCubit).navigateToIndex(tab)
  if (businessTypeId === BusinessTypeConstanst.promotions) open('/merchant_list/promotions')
  injector.get(DeeplinksCubit).setNewCategory(businessTypeId, categoryId)
}

/** Opens a page of a merchant if its club lets the customer in, which is asked over the home page. */
function openToCustomer(merchant: MerchantModel, open: () => void): void {
  if (ZuviRouter.isHomeOpen) handleMembershipValidationsOnNavigation(open, merchant)
}

function open<Location extends string>(location: Location, ...options: OptionsFor<Location>): void {
  ZuviRouter.popUntil('/home')
  void ZuviRouter.router.push(location, ...options)
}

function tellFailure(): void {
  void injector.get(DeeplinksCubit).emitErrorForBussinessTypeDeepLink()
}
