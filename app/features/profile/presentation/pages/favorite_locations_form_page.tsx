import { useRef, useState } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { usePage } from '@/app/core/routes/page'
import { loginBottomSheet } from '@/app/features/authentication/presentation/widgets/login_bottom_sheet'
import { CustomerAddress } from '@/app/features/location/data/models/customer_address'
import type { FavoriteLocationModel } from '@/app/features/location/data/models/favorite_location_model'
import { defaultPosition } from '@/app/features/location/data/models/zuvi_lat_lng'
import { LocationPageFromEnum } from '@/app/features/location/enums/location_page_from_enum'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { LocationPageFrame } from '@/app/features/location/presentation/widgets/location_page_frame'
import { LocationMapWidget } from '@/app/features/location/presentation/widgets/map/location_map_widget'
import { addressTypeNames } from '@/app/features/location/utils/address_texts'
import { deliveryTo } from '@/app/features/location/utils/saved_address_at'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { askYesOrNo } from '@/app/shared/presentation/widgets/dialogs/shared_alert_dialog'
import { SharedSearchInputAddress } from '@/app/shared/presentation/widgets/input_search/shared_search_input_address'
import { SharedContainerRadius } from '@/app/shared/presentation/widgets/shared_container_radius'
import { KeyboardDoneOption } from '@/app/shared/presentation/widgets/wrappers/keyboard_done_option'
import exclamationAdd from '@/assets/images/exclamation_add.png'
import type { EnumFavoriteLocationType } from '../../enums/enum_favorite_location_type'
import { tellOfFailedChange } from '../../utils/tell_of_failed_change'
import { FavoriteLocationsListCubit } from '../cubit/favorite_locations_list_cubit'
import { UserProfileCubit } from '../cubit/user_profile_cubit'
import { FavoriteLocationInputs, useFavoriteLocationInputs } from '../widgets/favorite_location_inputs'
import styles from './favorite_locations_form_page.module.css'

interface FavoriteLocationsFormPageProps {
  origin: LocationPageFromEnum
  /** As far as it is filled in already. */
  form: FavoriteLocationModel
}

/** Where the customer completes an address and saves it. */
export default function FavoriteLocationsFormPage({ origin, form }: FavoriteLocationsFormPageProps) {
  useScreenName('zuvi_page_add_favorite_location')
  const page = usePage()
  const locationManager = useCubit(LocationManagerCubit)
  const isLoading = useCubitState(FavoriteLocationsListCubit, ({ status }) => status === 'loading')
  const inputs = useFavoriteLocationInputs(form)
  const { id, adressName = '', position = defaultPosition } = form
  const wanted = { enum: origin, form: inputs.filled }

  const search = () => {
    const [street] = adressName.split(',', 1)
    page.replace('/location', { extra: { ...wanted, search: street } })
  }
  const adjustOnMap = () => page.replace('/location/map-search', { extra: { ...wanted, start: position } })

  // What waits since a session has ended is for the same customer alone.
  const [owner] = useState(preferences.userId)
  useCubitListener(UserProfileCubit, ({ status }) => {
    if (status === 'loaded' && owner && owner !== preferences.userId) page.close()
  })

  const save = useSaving(inputs.filled, (address) => {
    if (origin === LocationPageFromEnum.marketCheckout && page.isHere)
      void locationManager.selectLocation({ location: position, ...deliveryTo(address) })
    page.close()
  })
  return (
    <KeyboardDoneOption textColor="var(--brand)">
      <LocationPageFrame
        title={translate(id ? 'favorites_locations_form_title_edit' : 'favorites_locations_form_title')}
        onBack={() => page.close()}
      >
        <div className={styles.page}>
          <div className={styles.address}>
            <SharedSearchInputAddress
              readOnly
              value={adressName}
              hintText={translate('profile_map_search_placeholder')}
              fillColor="var(--paper)"
              borderColor="var(--line-strong)"
              onTap={search}
            />
          </div>
          <SharedContainerRadius outerColor="transparent" innerColor="var(--paper)">
            <div className={styles.form}>
              <div className={styles.map}>
                <LocationMapWidget
                  position={position}
                  zoom={15}
                  borderRadius={10}
                  hasGestures={false}
                  buttonText={translate('btn_fit_map')}
                  onPressed={adjustOnMap}
                />
              </div>
              <FavoriteLocationInputs {...inputs} />
              <SharedAcceptBtn
                text={translate(id ? 'save' : 'form_card_btn')}
                isEnabled={inputs.isComplete && !isLoading}
                isLoading={isLoading}
                disabledColor={isLoading ? 'var(--biz)' : undefined}
                onTap={() => (preferences.isGuest ? loginBottomSheet() : save())}
              />
            </div>
          </SharedContainerRadius>
        </div>
      </LocationPageFrame>
    </KeyboardDoneOption>
  )
}

/** Gives what saves the address, and tells what came of it. */
function useSaving(form: FavoriteLocationModel, onSaved: (address: CustomerAddress) => void): () => void {
  const page = usePage()
  const favoriteLocations = useCubit(FavoriteLocationsListCubit)
  const saved = useRef<CustomerAddress>(undefined)
  const save = ({ override = false } = {}) => {
    const address = CustomerAddress.fromForm(form)
    saved.current = address
    void favoriteLocations.saveOrUpdateAddresses(address, { override })
  }
  const askToReplace = async (type: EnumFavoriteLocationType) => {
    const question = translate('favorites_locations_overwrite_favorite', { name: addressTypeNames[type] })
    if (await askYesOrNo(exclamationAdd, question)) save({ override: true })
  }
  useCubitListener(FavoriteLocationsListCubit, ({ action, refusal }) => {
    const address = saved.current
    // The list also tells of what others do with it.
    if (!address || !(action || refusal)) return
    saved.current = undefined
    // Whoever has been led elsewhere finds the form as it was.
    if (refusal && !page.isHere) return
    if (refusal === 'override') void askToReplace(address.type)
    else if (refusal) tellOfFailedChange(refusal)
    else onSaved(address)
  })
  return save
}
