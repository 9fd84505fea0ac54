import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { ZuviRouter } from '@/app/core/routes/router'
import { loginBottomSheet } from '@/app/features/authentication/presentation/widgets/login_bottom_sheet'
import { LocationPageFromEnum } from '@/app/features/location/enums/location_page_from_enum'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import {
  LocationManagerStateLocation,
  type LocationManagerState,
} from '@/app/features/location/presentation/cubit/location_manager_state'
import { getHomeHeaderLocation } from '@/app/features/location/utils/address_texts'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import {
  UserProfileStateErrorCheckUser,
  UserProfileStateLoading,
  UserProfileStateUserCheck,
  type UserProfileState,
} from '@/app/features/profile/presentation/cubit/user_profile_state'
import { CustomerCustomHeader } from '@/app/shared/presentation/widgets/header/customer_custom_header'
import { HeadercolorsCubit } from '../cubit/headercolors_cubit'

/** The home header, with what the app knows of the customer. */
export function CustomAppHeader() {
  const selectedColor = useCubitState(HeadercolorsCubit, (state) => state.selectedColor)
  const locationText = useCubitState(LocationManagerCubit, addressIn)
  const isSignedIn = useCubitState(UserProfileCubit, isCustomerIn)
  return (
    <CustomerCustomHeader
      hintText={hintFor(selectedColor)}
      locationText={locationText}
      selectedColor={selectedColor}
      isSignedIn={isSignedIn}
      onTapLocation={() => void ZuviRouter.router.push('/location', { extra: { enum: LocationPageFromEnum.home } })}
      onTapAccount={() => (isSignedIn ? void ZuviRouter.router.push('/profile') : loginBottomSheet())}
    />
  )
}

/** While a customer is being fetched, the kept session tells whether there is one. */
function isCustomerIn(state: UserProfileState): boolean {
  if (state instanceof UserProfileStateLoading) return preferences.isLogged
  return state instanceof UserProfileStateUserCheck || state instanceof UserProfileStateErrorCheckUser
}

function addressIn(state: LocationManagerState): string | undefined {
  if (!(state instanceof LocationManagerStateLocation)) return undefined
  return getHomeHeaderLocation(state.homeAddress || state.address)
}

function hintFor(selectedColor: string): string {
  const id = BusinessTypeConstanst.getBusinessIdFromColor(selectedColor)
  const name = BusinessTypeConstanst.getBusinessTypeNameFromId(id, { fromSearchBar: true }).toLowerCase()
  return name === 'home' ? translate('location_header_search_hint_text') : `Buscar en ${name}`
}
