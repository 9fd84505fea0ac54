import { useEffect } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { useLoggedOut } from '@/app/utils/use_logged_out'
import { useReconnected } from '@/app/utils/use_reconnected'
import { BannersCubit } from '../cubit/banners_cubit'
import { FeatureCubit } from '../cubit/feature_cubit'
import { FeatureStateError, FeatureStateInitial } from '../cubit/feature_state'
import { HomeCustomPullToRefresh } from './home_custom_pull_to_refresh'
import { HomeFeatureLabelAndPageView } from './home_feature_label_and_page_view'
import styles from './home_feature_merchants_page.module.css'
import { HomeMerchantLoadingFeature } from './home_merchant_loading_feature'
import { HomeMerchantsErrorMessage } from './home_merchants_error_message'
import { HomePanelMessage } from './home_panel_message'
import { NoLocationWarning } from './no_location_warning'
import { PanelScroller } from './panel_scroller'
import { useDeliveryPlace } from './use_delivery_place'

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
  const place = useDeliveryPlace(load)
  const retry = () => {
    if (features.state instanceof FeatureStateError) load()
    else banners.retry()
  }
  useReconnected(retry)
  useLoggedOut(load)
  useEffect(() => {
    if (place === 'known' && features.state instanceof FeatureStateInitial) void features.getFeatureMerchants()
  }, [features, place])

  if (place === 'missing') {
    return (
      <HomePanelMessage>
        <NoLocationWarning />
      </HomePanelMessage>
    )
  }
  if (place === 'finding' || state instanceof FeatureStateInitial) return <HomeMerchantLoadingFeature />
  if (state instanceof FeatureStateError) {
    return (
      <HomePanelMessage>
        <HomeMerchantsErrorMessage onAction={load} />
      </HomePanelMessage>
    )
  }
  if (state.sections.length === 0) {
    return (
      <HomePanelMessage>
        <HomeMerchantsErrorMessage isEmptyState isLocationError />
      </HomePanelMessage>
    )
  }
  return (
    <HomeCustomPullToRefresh color="var(--brand-line)" onRefresh={load}>
      <PanelScroller>
        {state.sections.map((section, index) => (
          <HomeFeatureLabelAndPageView key={section.businessTypeId ?? index} section={section} />
        ))}
        <div className={styles.end} />
      </PanelScroller>
    </HomeCustomPullToRefresh>
  )
}
