import { useEffect, useEffectEvent, useLayoutEffect, useRef, type CSSProperties, type RefObject } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { usePage } from '@/app/core/routes/page'
import { DeeplinksCubit } from '@/app/features/deeplinks/presentation/cubit/deeplinks_cubit'
import { DeeplinksStateLoaded } from '@/app/features/deeplinks/presentation/cubit/deeplinks_state'
import { SharedCartFloatingWidget } from '@/app/features/marketplace/cart/presentation/widgets/shared_cart_floating_widget'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { hideSnackBar } from '@/app/shared/presentation/widgets/notices/shared_snack_bar'
import { utilItemDetailsSnackbar } from '@/app/shared/presentation/widgets/notices/util_item_details_snackbar'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { useResumed } from '@/app/utils/hooks/use_resumed'
import { onceLaidOut } from '@/app/utils/touch/once_laid_out'
import emptyPage from '@/assets/images/empty_page.png'
import type { MerchantModel } from '../../data/models/merchant_model'
import { MerchantListCorporateItemsCubit } from '../cubit/merchant_list_corporate_items_cubit'
import { MerchantPairCategoryItemsCubit } from '../cubit/merchant_pair_category_items_cubit'
import { SelectedMerchantCubit } from '../cubit/selected_merchant_cubit'
import { MerchantDetailsAppBar } from '../widgets/merchant_details_app_bar'
import { MerchantDetailsCatalogue } from '../widgets/merchant_details_catalogue'
import { MerchantDetailsInfo } from '../widgets/merchant_details_info'
import { MerchantDetailsLoading } from '../widgets/merchant_details_loading'
import styles from './merchant_details_page.module.css'

/** The selected merchant and all that it sells. */
export default function MerchantDetailsPage() {
  useScreenName('zuvi_page_merchant_details')
  // Only the page's own arrows lead back.
  useBackGuard(() => {})
  useLinkNotices()
  const selected = useCubit(SelectedMerchantCubit)
  useResumed(() => void selected.refreshStatus())
  const { merchant, merchantColor: color, isLoaded } = useCubitState(SelectedMerchantCubit)
  return (
    <div className={styles.page} style={{ '--biz': color } as CSSProperties}>
      <SharedInternetMessageProvider showLockBanner>
        <CubitProvider key={merchant?.id} type={MerchantPairCategoryItemsCubit}>
          <MerchantDetailsMainBuilder merchant={merchant} isLoaded={isLoaded} color={color} />
        </CubitProvider>
        <SharedCartFloatingWidget />
      </SharedInternetMessageProvider>
    </div>
  )
}

/** The page has to stand before it says anything. */
const arrivalMs = 1000

/** Tells when a link has led to a merchant that customers cannot order from. */
function useLinkNotices() {
  const links = useCubit(DeeplinksCubit)
  const corporateItems = useCubit(MerchantListCorporateItemsCubit)
  const selected = useCubit(SelectedMerchantCubit)
  const tell = () =>
    utilItemDetailsSnackbar('var(--error-glow)', translate('merchant_details_merchant_not_available_for_location'), {
      seconds: 5,
    })
  const tellOfLink = useEffectEvent(({ merchant, availableAtLocation }: DeeplinksStateLoaded) => {
    new ZuviAnalytics().logDeeplinkMerchantDetail(merchant.name ?? '')
    if (!availableAtLocation || merchant.isClosed || merchant.enabled === false) tell()
  })
  useEffect(() => {
    const { state } = links
    // An earlier link may have led to another merchant.
    const isOfPage = state instanceof DeeplinksStateLoaded && state.merchant.id === selected.state.merchant?.id
    const timer = isOfPage ? setTimeout(() => tellOfLink(state), arrivalMs) : undefined
    return () => {
      clearTimeout(timer)
      hideSnackBar()
      // By now a later link may have brought a state of its own.
      if (links.state === state) links.emitInitial()
    }
  }, [links, selected])
  useCubitListener(MerchantListCorporateItemsCubit, ({ status }) => {
    if (status !== 'no_place') return
    tell()
    corporateItems.emitInitial()
  })
}

interface MerchantDetailsMainBuilderProps {
  merchant: MerchantModel | undefined
  /** Until then the page shows what the merchant's list has told. */
  isLoaded: boolean
  color: string
}

function MerchantDetailsMainBuilder({ merchant, isLoaded, color }: MerchantDetailsMainBuilderProps) {
  const catalogue = useCubit(MerchantPairCategoryItemsCubit)
  const load = (merchant: MerchantModel) => void catalogue.getMerchantPairCategoryItems(merchant, merchant.id ?? '')
  // Most lists tell which generation of the backend has the catalogue, so that it need not wait for the merchant.
  const isTold = isLoaded || merchant?.settings?.metadata !== undefined
  const generation = merchant && isTold ? UtilApiVersion.versionOf(merchant.settings) : undefined
  const loadFirst = useEffectEvent(() => merchant && load(merchant))
  useEffect(() => {
    if (generation) loadFirst()
  }, [generation, catalogue])
  useCubitListener(SelectedMerchantCubit, ({ merchant, getMerchantItems }) => {
    if (merchant && getMerchantItems) load(merchant)
  })

  const isLogged = useRef(false)
  useCubitListener(MerchantPairCategoryItemsCubit, ({ status, listCategory }) => {
    if (status !== 'loaded' || isLogged.current) return
    isLogged.current = true
    new ZuviAnalytics().logMerchant(merchant?.name ?? '-', listCategory.length)
  })

  const scroller = useRef<HTMLDivElement>(null)
  const { status } = useCubitState(MerchantPairCategoryItemsCubit)
  const isLoading = !merchant || !isLoaded || status === 'initial' || status === 'loading'
  useLayoutEffect(() => {
    if (isLoading) onceLaidOut(scroller.current!, (scroller) => scroller.scrollTo({ top: 0, behavior: 'instant' }))
  }, [isLoading])
  return (
    <div ref={scroller} className={styles.scroller} data-still={isLoading}>
      <MerchantDetailsAppBar merchant={merchant} color={color} />
      {merchant && <MerchantDetailsInfo merchant={merchant} color={color} />}
      {isLoading ? (
        <MerchantDetailsLoading />
      ) : (
        <MerchantPairCategoryItemsBuilder color={color} scroller={scroller} onReload={() => load(merchant)} />
      )}
    </div>
  )
}

interface MerchantPairCategoryItemsBuilderProps {
  color: string
  scroller: RefObject<HTMLElement | null>
  onReload: () => void
}

function MerchantPairCategoryItemsBuilder({ color, scroller, onReload }: MerchantPairCategoryItemsBuilderProps) {
  const page = usePage()
  const { status, listCategory } = useCubitState(MerchantPairCategoryItemsCubit)
  if (status === 'failed') return <FailurePanel color={color} onRetry={onReload} />
  if (!listCategory.length) {
    return (
      <MessagePanel
        sign={<img src={emptyPage} alt="" />}
        message={translate(status === 'missing' ? 'merchant_details_missing' : 'merchant_details_empty_message')}
        wayOut={translate('merchant_details_see_other_merchants')}
        onWayOut={() => page.close()}
      />
    )
  }
  return <MerchantDetailsCatalogue categories={listCategory} scroller={scroller} />
}
