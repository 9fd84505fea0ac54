import { useEffect, useEffectEvent, useLayoutEffect, useRef, type CSSProperties } from 'react'
import { useScreenName } from '@/app/core/analytics/use_screen_name'
import { ZuviAnalytics } from '@/app/core/analytics/zuvi_analytics'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { HomeMerchantsErrorMessage } from '@/app/features/marketplace/home/presentation/widgets/home_merchants_error_message'
import { hideSnackBar } from '@/app/shared/presentation/widgets/notices/shared_snack_bar'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { DeeplinksCubit } from '@/app/features/deeplinks/presentation/cubit/deeplinks_cubit'
import { DeeplinksStateLoaded } from '@/app/features/deeplinks/presentation/cubit/deeplinks_state'
import { SharedCartFloatingWidget } from '@/app/features/marketplace/cart/presentation/widgets/shared_cart_floating_widget'
import { utilItemDetailsSnackbar } from '@/app/features/marketplace/merchant_item/utils/util_item_details_snackbar'
import { MerchantListCorporateItemsCubit } from '../cubit/merchant_list_corporate_items_cubit'
import { MerchantListCorporatItemStateLocationError } from '../cubit/merchant_list_corporate_items_state'
import type { MerchantModel } from '../../data/models/merchant_model'
import { MerchantDetailFilterCubit } from '../cubit/merchant_detail_filter_cubit'
import { MerchantPairCategoryItemsCubit } from '../cubit/merchant_pair_category_items_cubit'
import {
  MerchantPairCategoryItemsStateError,
  MerchantPairCategoryItemsStateInitial,
  MerchantPairCategoryItemsStateLoaded,
} from '../cubit/merchant_pair_category_items_state'
import { SelectedMerchantCubit } from '../cubit/selected_merchant_cubit'
import { SelectedMerchantStateLoaded } from '../cubit/selected_merchant_state'
import { MerchantDetailsAppBar } from '../widgets/merchant_details_app_bar'
import { MerchantDetailsCatalogue } from '../widgets/merchant_details_catalogue'
import { MerchantDetailsEmpty } from '../widgets/merchant_details_empty'
import { MerchantDetailsInfo } from '../widgets/merchant_details_info'
import { MerchantDetailsLoading } from '../widgets/merchant_details_loading'
import styles from './merchant_details_page.module.css'

/** The selected merchant and all that it sells. */
export default function MerchantDetailsPage() {
  useScreenName('zuvi_page_merchant_details')
  // Only the page's own arrows lead back.
  useBackGuard(() => {})
  useLinkNotices()
  useCubitState(SelectedMerchantCubit)
  const { merchant, merchantColor } = useCubit(SelectedMerchantCubit)
  return (
    <div className={styles.page} style={{ '--biz': merchantColor } as CSSProperties}>
      <SharedInternetMessageProvider>
        <CubitProvider key={merchant?.id} type={MerchantPairCategoryItemsCubit}>
          <CubitProvider type={MerchantDetailFilterCubit}>
            <MerchantDetailsMainBuilder />
          </CubitProvider>
        </CubitProvider>
        <SharedCartFloatingWidget />
      </SharedInternetMessageProvider>
    </div>
  )
}

/** Tells when a link has led to a merchant that customers cannot order from. */
function useLinkNotices() {
  const links = useCubit(DeeplinksCubit)
  const corporateItems = useCubit(MerchantListCorporateItemsCubit)
  useEffect(() => {
    void links.checkState()
    return () => {
      hideSnackBar()
      links.emitInitial()
    }
  }, [links])
  const tell = () =>
    utilItemDetailsSnackbar('var(--notice)', translate('merchant_details_merchant_not_available_for_location'), {
      seconds: 5,
    })
  useCubitListener(DeeplinksCubit, (state) => {
    if (!(state instanceof DeeplinksStateLoaded)) return
    const { merchant, availableAtLocation } = state
    new ZuviAnalytics().logDeeplinkMerchantDetail(merchant.name ?? '')
    if (availableAtLocation && !merchant.isClosed && merchant.enabled !== false) return
    tell()
    links.emitInitial()
  })
  useCubitListener(MerchantListCorporateItemsCubit, (state) => {
    if (!(state instanceof MerchantListCorporatItemStateLocationError)) return
    tell()
    corporateItems.emitInitial()
  })
}

function MerchantDetailsMainBuilder() {
  const selected = useCubitState(SelectedMerchantCubit)
  const { merchantColor } = useCubit(SelectedMerchantCubit)
  const catalogue = useCubit(MerchantPairCategoryItemsCubit)
  const state = useCubitState(MerchantPairCategoryItemsCubit)
  const merchant = selected instanceof SelectedMerchantStateLoaded ? selected.merchant : undefined

  const load = (merchant: MerchantModel) => void catalogue.getMerchantPairCategoryItems(merchant, merchant.id ?? '')
  const loadFirst = useEffectEvent(load)
  useEffect(() => {
    if (merchant && catalogue.state instanceof MerchantPairCategoryItemsStateInitial) loadFirst(merchant)
  }, [merchant, catalogue])
  useCubitListener(SelectedMerchantCubit, (state) => {
    if (state instanceof SelectedMerchantStateLoaded && state.getMerchantItems) load(state.merchant)
  })
  const isLogged = useRef(false)
  useCubitListener(MerchantPairCategoryItemsCubit, (state) => {
    if (!(state instanceof MerchantPairCategoryItemsStateLoaded) || isLogged.current) return
    isLogged.current = true
    new ZuviAnalytics().logMerchant(merchant?.name ?? '-', state.listCategory.length)
  })

  const scroller = useRef<HTMLDivElement>(null)
  const categories = merchant && state instanceof MerchantPairCategoryItemsStateLoaded ? state.listCategory : undefined
  const isStill = !categories?.length
  useLayoutEffect(() => {
    const { current } = scroller
    if (!isStill) return () => current!.scrollTo({ top: 0, behavior: 'instant' })
  }, [isStill])
  return (
    <div ref={scroller} className={styles.scroller} data-still={isStill}>
      <MerchantDetailsAppBar />
      {merchant && state instanceof MerchantPairCategoryItemsStateError ? (
        <HomeMerchantsErrorMessage
          message={translate('merchant_details_error')}
          color={merchantColor}
          onAction={() => merchant.id !== undefined && load(merchant)}
        />
      ) : !categories ? (
        <MerchantDetailsLoading />
      ) : !categories.length ? (
        <MerchantDetailsEmpty />
      ) : (
        <>
          <MerchantDetailsInfo merchant={merchant!} color={merchantColor} />
          <MerchantDetailsCatalogue categories={categories} scroller={scroller} />
        </>
      )}
    </div>
  )
}
