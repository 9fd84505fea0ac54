import { useEffect } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { useDeliveryPlace } from '@/app/features/location/presentation/cubit/use_delivery_place'
import type { Place } from '@/app/features/location/utils/delivery_place_in'
import type { BusinessTypeModel } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import { FilterModel } from '@/app/features/marketplace/merchants/data/models/filter_model'
import { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'
import { useLoggedOut } from '@/app/utils/hooks/use_logged_out'
import { useResumed } from '@/app/utils/hooks/use_resumed'
import { BannersCubit } from '../../cubit/banners_cubit'
import { CategoriesCubit } from '../../cubit/categories_cubit'
import { MerchantFilterManagerCubit } from '../../cubit/merchant_filter_manager_cubit'
import { MerchantsCubit } from '../../cubit/merchants_cubit'
import { useCategoryLink } from './use_category_link'

interface FreshMerchants {
  /** Where they are to deliver. */
  place: Place
  refresh: () => void
  retry: () => void
}

/** Loads the merchants of a home tab and their categories, again whenever others may be right. */
export function useFreshMerchants(businessType: BusinessTypeModel): FreshMerchants {
  const banners = useCubit(BannersCubit)
  const categories = useCubit(CategoriesCubit)
  const merchants = useCubit(MerchantsCubit)
  const filter = useCubitState(MerchantFilterManagerCubit, ({ activeFilters }) => activeFilters.get(businessType.id))
  const loadAll = () => void merchants.getMerchantsByBusinessTypeAndPage(businessType)
  const refresh = () => {
    void categories.getBusinessCategory(businessType)
    void merchants.emitFromPullToRefresh(businessType)
    banners.retry()
  }
  const retry = () => {
    if (merchants.state.status === 'failed') void merchants.emitFromError(businessType)
    void categories.getBusinessCategory(businessType)
    banners.retry()
  }

  const place = useDeliveryPlace(() => {
    void categories.getBusinessCategory(businessType, { fromChangeLocation: true })
    loadAll()
  })
  const isCategoryToCome = useCategoryLink(businessType)
  useResumed(() => {
    if (isCategoryToCome) return
    void categories.refreshInPlace(businessType)
    void merchants.refreshInPlace(businessType)
  })
  useLoggedOut(refresh)
  useCubitListener(TabsnavigationCubit, ({ rebuild }) => {
    if (!rebuild) return
    categories.changeSelectedCategoryName(translate('all_categories'))
    loadAll()
  })
  useEffect(() => {
    void merchants.setFilters(filter ?? new FilterModel())
    if (place === 'known' && merchants.state.status === 'initial' && !isCategoryToCome) {
      void merchants.getMerchantsByBusinessTypeAndPage(businessType)
    }
  }, [merchants, filter, businessType, place, isCategoryToCome])
  return { place, refresh, retry }
}
