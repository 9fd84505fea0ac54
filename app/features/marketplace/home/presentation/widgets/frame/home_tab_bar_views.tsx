import { memo, Suspense, useDeferredValue, useState } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { lazyPage } from '@/app/core/routes/lazy_page'
import { useIsCartBarShown } from '@/app/features/marketplace/cart/presentation/cubit/use_is_cart_bar_shown'
import {
  businessTypes,
  type BusinessTypeModel,
} from '@/app/features/marketplace/merchants/data/models/business_type_model'
import { HomeMerchantListLoadingState } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_list_loading_state'
import { tabNameOf } from '../../../utils/tab_name_of'
import { BannersCubit } from '../../cubit/banners_cubit'
import { CategoriesCubit } from '../../cubit/categories_cubit'
import { MerchantsCubit } from '../../cubit/merchants_cubit'
import { HomeFeatureMerchantsPage } from '../featured/home_feature_merchants_page'
import { HomeMerchantLoadingCategoriesList } from '../merchants/home_merchant_loading_categories_list'
import { BareMerchantBody, MerchantBody } from '../panel/merchant_body'
import styles from './home_tab_bar_views.module.css'

// The first tab does without it.
const HomeMerchantsList = lazyPage(() => import('../merchants/home_merchants_list'))

/** The home tabs. Each is made when it is first selected, and then stays. */
export function HomeTabBarViews({ selectedIndex }: { selectedIndex: number }) {
  const isCartShown = useIsCartBarShown()
  const [opened, setOpened] = useState<readonly number[]>([])
  if (!opened.includes(selectedIndex)) setOpened([...opened, selectedIndex])
  // The tap is answered first; what the new tab holds is drawn while it comes in.
  const drawn = useDeferredValue(opened)
  return (
    <main className={styles.views} data-above-cart={isCartShown}>
      {businessTypes.map((businessType, index) => (
        <div
          key={businessType.id}
          id={businessType.id}
          className={styles.view}
          style={{ backgroundColor: businessType.color }}
          data-place={index === selectedIndex ? 'selected' : index < selectedIndex ? 'before' : 'after'}
          role="tabpanel"
          aria-label={tabNameOf(businessType)}
          aria-hidden={index !== selectedIndex}
        >
          {drawn.includes(index) ? (
            <HomeTabBarLoadedState businessType={businessType} />
          ) : (
            opened.includes(index) && <BareMerchantBody />
          )}
        </div>
      ))}
    </main>
  )
}

const HomeTabBarLoadedState = memo(({ businessType }: { businessType: BusinessTypeModel }) => (
  <CubitProvider type={MerchantsCubit}>
    <CubitProvider type={CategoriesCubit}>
      <CubitProvider type={BannersCubit} start={(cubit) => cubit.initialize(businessType.id)}>
        <MerchantBody color={businessType.color ?? ''}>
          {businessType.id === BusinessTypeConstanst.home ? (
            <HomeFeatureMerchantsPage />
          ) : (
            <Suspense fallback={<LoadingMerchants />}>
              <HomeMerchantsList businessType={businessType} />
            </Suspense>
          )}
        </MerchantBody>
      </CubitProvider>
    </CubitProvider>
  </CubitProvider>
))
HomeTabBarLoadedState.displayName = 'HomeTabBarLoadedState'

const LoadingMerchants = () => (
  <>
    <HomeMerchantLoadingCategoriesList />
    <HomeMerchantListLoadingState />
  </>
)
