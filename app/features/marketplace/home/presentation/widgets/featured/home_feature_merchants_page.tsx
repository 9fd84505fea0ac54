import { useEffect } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { refreshDebts } from '@/app/features/debt/utils/refresh_debts'
import { useDeliveryPlace } from '@/app/features/location/presentation/cubit/use_delivery_place'
import type { Place } from '@/app/features/location/utils/delivery_place_in'
import { NoPlacePanel } from '@/app/features/marketplace/shared/presentation/widgets/merchants/no_place_panel'
import { CalmRoom } from '@/app/shared/presentation/widgets/calm_room/calm_room'
import { HomeCustomPullToRefresh } from '@/app/shared/presentation/widgets/lists/home_custom_pull_to_refresh'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { useLoggedOut } from '@/app/utils/hooks/use_logged_out'
import { useResumed } from '@/app/utils/hooks/use_resumed'
import { tellThatHomeStands } from '@/app/utils/time/home_stands'
import { BannersCubit } from '../../cubit/banners_cubit'
import { FeatureCubit, type FeatureState } from '../../cubit/feature_cubit'
import { HomeDebt } from '../orders/home_debt'
import { HomeOrders } from '../orders/home_orders'
import { PanelMessage } from '../panel/home_panel_message'
import { PanelScroller } from '../panel/panel_scroller'
import { HomeFeatureLabelAndPageView } from './home_feature_label_and_page_view'
import styles from './home_feature_merchants_page.module.css'
import { HomeMerchantLoadingFeature } from './home_merchant_loading_feature'

/** The Home tab: sections of merchants that the service features near the customer. */
export function HomeFeatureMerchantsPage() {
  return (
    <CubitProvider type={FeatureCubit}>
      <HomeFeatureMainBuilder />
    </CubitProvider>
  )
}

function HomeFeatureMainBuilder() {
  const features = useCubit(FeatureCubit)
  const banners = useCubit(BannersCubit)
  const state = useCubitState(FeatureCubit)
  const load = () => {
    void features.getFeatureMerchants()
    banners.retry()
  }
  const refresh = () => {
    load()
    void refreshDebts()
  }
  const place = useDeliveryPlace(load)
  useResumed(() => void features.getFeatureMerchants({ inPlace: true }))
  useLoggedOut(load)
  useEffect(() => {
    if (place === 'known' && features.state.status === 'loading') void features.getFeatureMerchants()
  }, [features, place])

  const isLoading = place === 'finding' || (place === 'known' && state.status === 'loading')
  useEffect(() => {
    if (!isLoading) tellThatHomeStands()
  }, [isLoading])
  return (
    <HomeCustomPullToRefresh color="var(--brand-line)" onRefresh={refresh}>
      <PanelScroller>
        <CalmRoom>
          <HomeDebt />
          <HomeOrders />
        </CalmRoom>
        {isLoading ? <HomeMerchantLoadingFeature /> : <Sections place={place} state={state} onRetry={load} />}
      </PanelScroller>
    </HomeCustomPullToRefresh>
  )
}

interface SectionsProps {
  place: Place
  state: FeatureState
  onRetry: () => void
}

/** The shops, or why there are none. */
function Sections({ place, state, onRetry }: SectionsProps) {
  if (place === 'missing') {
    return (
      <PanelMessage>
        <NoPlacePanel />
      </PanelMessage>
    )
  }
  if (state.status === 'failed') {
    return (
      <PanelMessage>
        <FailurePanel onRetry={onRetry} />
      </PanelMessage>
    )
  }
  if (state.sections.length === 0) {
    return (
      <PanelMessage>
        <NoPlacePanel message={translate('merchant_empty_state_location_error')} />
      </PanelMessage>
    )
  }
  return (
    <>
      {state.sections.map((section, index) => (
        <HomeFeatureLabelAndPageView key={section.businessTypeId ?? index} section={section} />
      ))}
      <div className={styles.end} />
    </>
  )
}
