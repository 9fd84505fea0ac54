import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { loginBottomSheet } from '@/app/features/authentication/presentation/widgets/login_bottom_sheet'
import { LocationPageFromEnum } from '@/app/features/location/enums/location_page_from_enum'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import type { LocationManagerState } from '@/app/features/location/presentation/cubit/location_manager_state'
import { getHomeHeaderLocation } from '@/app/features/location/utils/address_texts'
import { FilterModel } from '@/app/features/marketplace/merchants/data/models/filter_model'
import { hintFor } from '@/app/features/marketplace/shared/presentation/widgets/search/hint_for'
import { FilterButton } from '@/app/shared/presentation/widgets/filters/filter_button'
import { useInsetTop } from '@/app/utils/hooks/use_inset_top'
import { useSignedIn } from '@/app/utils/hooks/use_signed_in'
import { HeadercolorsCubit } from '../../cubit/headercolors_cubit'
import { MerchantFilterManagerCubit } from '../../cubit/merchant_filter_manager_cubit'
import { showMerchantFilter } from '../filters/merchant_filter'
import styles from './custom_app_header.module.css'
import { CustomerCustomHeader } from './customer_custom_header'

/** Lies over the home tabs, with what the app knows of the customer, and searches and filters the selected one. */
export function CustomAppHeader() {
  const page = usePage()
  const filters = useCubit(MerchantFilterManagerCubit)
  const selectedColor = useCubitState(HeadercolorsCubit, (state) => state.selectedColor)
  const locationText = useCubitState(LocationManagerCubit, addressIn)
  const isSignedIn = useSignedIn()
  const businessTypeId = BusinessTypeConstanst.getBusinessIdFromColor(selectedColor)
  const filter = useCubitState(MerchantFilterManagerCubit, ({ activeFilters }) => activeFilters.get(businessTypeId))
  const insetTop = useInsetTop()
  const isHome = businessTypeId === BusinessTypeConstanst.home
  return (
    <div className={styles.header} style={{ top: topOf(insetTop) }}>
      <CustomerCustomHeader
        hintText={hintFor(businessTypeId)}
        locationText={locationText}
        selectedColor={selectedColor}
        isSignedIn={isSignedIn}
        onTapLocation={() => void page.push('/location', { extra: { enum: LocationPageFromEnum.home } })}
        onTapAccount={() => (isSignedIn ? void page.push('/profile') : loginBottomSheet())}
        filterButton={<FilterButton count={numberOfFiltersApplied(filter)} />}
        onTapFilter={isHome ? undefined : () => showMerchantFilter(filters, businessTypeId)}
      />
    </div>
  )
}

/** Close below the phone's own bar. */
function topOf(inset: number): number {
  return inset < 10 ? 16 : inset - 10
}

function numberOfFiltersApplied(filter = new FilterModel()): number {
  const { distance, merchantStatus, yappy } = new FilterModel()
  const changes = [filter.distance !== distance, filter.merchantStatus !== merchantStatus, filter.yappy !== yappy]
  return changes.filter(Boolean).length
}

function addressIn({ status, place }: LocationManagerState): string | undefined {
  // That of the app's last run may be about to change.
  if (status === 'initial') return undefined
  const address = place.homeAddress || place.address
  return address === '' ? translate('favorite_locations_select_location') : address && getHomeHeaderLocation(address)
}
