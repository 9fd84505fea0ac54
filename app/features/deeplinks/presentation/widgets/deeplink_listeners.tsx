import { useEffect, useRef } from 'react'
import { useCubit, useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { device } from '@/app/core/device/device'
import { translate } from '@/app/core/localization/translate'
import { AppLogger } from '@/app/core/logger/zuvi_logger'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { MerchantListCorporateItemsCubit } from '@/app/features/marketplace/merchants/presentation/cubit/merchant_list_corporate_items_cubit'
import { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'
import { notifyOfLink } from '../../utils/notify_of_link'
import { utilsNavigationUri } from '../../utils/utils_navigation_uri'
import { DeeplinksCubit } from '../cubit/deeplinks_cubit'
import { DeeplinksStateError, DeeplinksStateLoaded } from '../cubit/deeplinks_state'
import { utilShowDeeplinksDialog } from './deeplink_content'

/** Lets links open their pages over the home page, and tells there when one cannot. */
export function DeeplinkListeners() {
  const deeplinks = useCubit(DeeplinksCubit)
  const items = useCubit(MerchantListCorporateItemsCubit)
  const locationManager = useCubit(LocationManagerCubit)
  const tabs = useCubit(TabsnavigationCubit)

  useEffect(
    () =>
      device.links.onLink((link) => {
        AppLogger.info(`Deeplink: ${link}`)
        void utilsNavigationUri(link)
      }),
    [],
  )
  const isNoticeOpen = useRef(false)
  useCubitListener(DeeplinksCubit, (state) => {
    if (state instanceof DeeplinksStateLoaded) {
      if (state.isOpenable || !locationManager.location) return
      void notifyOfLink(translate('merchant_details_merchant_not_available_for_location'))
      deeplinks.emitInitial()
    } else if (state instanceof DeeplinksStateError && state.categoryError) {
      void notifyOfLink(translate('category_deeplink_category_out_location'))
      deeplinks.emitInitial()
    } else if (state instanceof DeeplinksStateError && state.businessTypeError && !isNoticeOpen.current) {
      isNoticeOpen.current = true
      tabs.navigateToIndex(0)
      void utilShowDeeplinksDialog({ duration: 4000 }).then(() => (isNoticeOpen.current = false))
      deeplinks.emitInitial()
    }
  })
  useCubitListener(MerchantListCorporateItemsCubit, (state) => {
    // Whoever opens the link has read the state by then.
    const forget = () => {
      if (items.state === state) items.emitInitial()
    }
    if (state.status === 'not_near') {
      void notifyOfLink(translate('item_not_found_by_location')).then(forget)
    } else if (state.status === 'gone') {
      void notifyOfLink(translate('item_not_found')).then(forget)
    } else if (state.status === 'no_place') {
      const options = { isDismissible: true, duration: 8000 }
      void notifyOfLink(translate('location_not_avaliable'), options).then(forget)
    }
  })
  return null
}
