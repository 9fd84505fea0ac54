import { useRef } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { ZuviRouter } from '@/app/core/routes/router'
import { CustomerAddress } from '@/app/features/location/data/models/customer_address'
import { defaultPosition } from '@/app/features/location/data/models/zuvi_lat_lng'
import { LocationPageFromEnum } from '@/app/features/location/enums/location_page_from_enum'
import { FavoritesLocationCubit } from '@/app/features/location/presentation/cubit/favorites_location_cubit'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { MapRenderCubit } from '@/app/features/location/presentation/cubit/map_render_cubit'
import { LocationPageFrame } from '@/app/features/location/presentation/widgets/location_page_frame'
import { LocationMapWidget } from '@/app/features/location/presentation/widgets/map/location_map_widget'
import { useMapHolders } from '@/app/features/location/presentation/widgets/use_map_holders'
import { utilTranslateAddressAlias } from '@/app/features/location/utils/address_texts'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { sharedAlertDialog } from '@/app/shared/presentation/widgets/dialogs/shared_alert_dialog'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { SharedSearchInputAddress } from '@/app/shared/presentation/widgets/input_search/shared_search_input_address'
import { SharedContainerRadius } from '@/app/shared/presentation/widgets/shared_container_radius'
import { KeyboardDoneOption } from '@/app/shared/presentation/widgets/wrappers/keyboard_done_option'
import exclamationAdd from '@/assets/images/exclamation_add.png'
import type { EnumFavoriteLocationType } from '../../enums/enum_favorite_location_type'
import { FavoriteLocationFormCubit } from '../cubit/favorite_location_form_cubit'
import { FavoriteLocationsListCubit } from '../cubit/favorite_locations_list_cubit'
import { favoriteLocationTypes } from '../favorite_location_types'
import { FavoriteLocationInputs, useFavoriteLocationInputs } from '../widgets/favorite_location_inputs'
import styles from './favorite_locations_form_page.module.css'

/** Where the customer completes an address and saves it. */
export default function FavoriteLocationsFormPage({ origin }: { origin: LocationPageFromEnum }) {
  return (
    <CubitProvider type={MapRenderCubit}>
      <FavoriteLocationsFormView origin={origin} />
    </CubitProvider>
  )
}

function FavoriteLocationsFormView({ origin }: { origin: LocationPageFromEnum }) {
  useScreenName('zuvi_page_add_favorite_location')
  useMapHolders()
  const favoriteForm = useCubit(FavoriteLocationFormCubit)
  const favoritesLocation = useCubit(FavoritesLocationCubit)
  const locationManager = useCubit(LocationManagerCubit)
  const mapRender = useCubit(MapRenderCubit)
  const isMapShown = useCubitState(MapRenderCubit)
  const isLoading = useCubitState(FavoriteLocationsListCubit, ({ status }) => status === 'loading')
  const inputs = useFavoriteLocationInputs()
  const { adressName, labelAdress, position, isEditing, texts } = inputs

  const search = () => {
    inputs.keep()
    const [street] = adressName.split(',', 1)
    ZuviRouter.popAndPush('/location', { extra: { enum: origin, search: street } })
  }
  const adjustOnMap = () => {
    inputs.keep()
    favoritesLocation.setInitial({ location: position })
    ZuviRouter.popAndPush('/location/map-search', { extra: { enum: origin } })
  }

  const leave = () => {
    favoriteForm.clearForm()
    ZuviRouter.popUntil(origin === LocationPageFromEnum.marketCheckout ? '/market_checkout' : 'favorite_locations')
  }
  const save = useSaving(inputs, () => {
    if (origin !== LocationPageFromEnum.marketCheckout) {
      void locationManager.compareCachePositionWithFavoriteLocations()
    } else if (position) {
      void locationManager.savingLocation(position, {
        address: adressName,
        homeAddress: utilTranslateAddressAlias(labelAdress ?? adressName),
        additionalInstructions: texts.aditionalInstructions,
        compareWithFavorites: true,
        executeGetAddress: true,
      })
    }
    leave()
  })
  const goBack = () => {
    mapRender.hideMap()
    leave()
  }
  useBackGuard(goBack)

  return (
    <KeyboardDoneOption textColor="var(--brand)">
      <LocationPageFrame
        title={translate(isEditing ? 'favorites_locations_form_title_edit' : 'favorites_locations_form_title')}
        onBack={goBack}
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
                {isMapShown && (
                  <LocationMapWidget
                    position={position ?? defaultPosition}
                    zoom={15}
                    borderRadius={10}
                    hasGestures={false}
                    buttonText={translate('btn_fit_map')}
                    onPressed={adjustOnMap}
                  />
                )}
              </div>
              <FavoriteLocationInputs {...inputs} />
              <SharedAcceptBtn
                text={translate(isEditing ? 'save' : 'form_card_btn')}
                isEnabled={inputs.canSave && !isLoading}
                isLoading={isLoading}
                onTap={() => save()}
              />
            </div>
          </SharedContainerRadius>
        </div>
      </LocationPageFrame>
    </KeyboardDoneOption>
  )
}

/** Gives what saves the address, and tells what came of it. */
function useSaving(inputs: ReturnType<typeof useFavoriteLocationInputs>, onSaved: () => void): () => void {
  const favoriteForm = useCubit(FavoriteLocationFormCubit)
  const favoriteLocations = useCubit(FavoriteLocationsListCubit)
  const isSaving = useRef(false)
  const save = ({ override = false } = {}) => {
    inputs.keep()
    isSaving.current = true
    const { labelAdress } = inputs
    const address = CustomerAddress.fromForm(favoriteForm.state.form.copyWith({ labelAdress }))
    void favoriteLocations.saveOrUpdateAddresses(address, { override })
  }
  useCubitListener(FavoriteLocationsListCubit, ({ action, refusal }) => {
    // The list also tells of what others do with it.
    if (!isSaving.current || !(action || refusal)) return
    isSaving.current = false
    if (refusal === 'override') askToReplace(inputs.type, () => save({ override: true }))
    else if (refusal) utilOrderErrorMessage({ body: translate('trouble_saving_info') })
    else onSaved()
  })
  return save
}

function askToReplace(type: EnumFavoriteLocationType, replace: () => void): void {
  void sharedAlertDialog((close) => ({
    image: exclamationAdd,
    text: translate('favorites_locations_overwrite_favorite').replaceAll('$', () => favoriteLocationTypes[type].name),
    okText: translate('no'),
    onOk: close,
    secondText: translate('yes'),
    onSecond: () => {
      close()
      replace()
    },
  }))
}
