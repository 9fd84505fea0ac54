import { useRef, useState } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { ZuviRouter } from '@/app/core/routes/router'
import { CustomerAddress } from '@/app/features/location/data/models/customer_address'
import { FavoriteLocationModel } from '@/app/features/location/data/models/favorite_location_model'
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
import { EnumFavoriteLocationType } from '../../enums/enum_favorite_location_type'
import { FavoriteLocationFormCubit } from '../cubit/favorite_location_form_cubit'
import { FavoriteLocationsListCubit } from '../cubit/favorite_locations_list_cubit'
import {
  FavoriteLocationsListStateLoaded,
  FavoriteLocationsListStateLoading,
  FavoriteLocationsListStateOverride,
} from '../cubit/favorite_locations_list_state'
import { favoriteLocationTypes } from '../favorite_location_types'
import { FavoriteLocationInput } from '../widgets/favorite_location_input'
import { FavoriteLocationsTypeButton } from '../widgets/favorite_locations_type_button'
import styles from './favorite_locations_form_page.module.css'

const { home, work, other } = EnumFavoriteLocationType

/** What customers write about an address themselves. */
const inputs = [
  {
    name: 'labelAdress',
    label: translate('favorites_locations_form_label'),
    hint: translate('favorites_locations_form_placeholder_label'),
    maxLength: 100,
  },
  {
    name: 'building',
    label: translate('favorites_locations_form_building'),
    hint: translate('favorites_locations_form_placeholder_building'),
    maxLength: 63,
    hasCounter: true,
  },
  {
    name: 'referencePoint',
    label: translate('favorites_locations_form_reference_point'),
    hint: translate('favorites_locations_form_placeholder_reference_point'),
    maxLength: 63,
    hasCounter: true,
  },
  {
    name: 'aditionalInstructions',
    label: translate('favorites_locations_form_general_instructions'),
    hint: translate('favorites_locations_form_placeholder_aditional_instructions'),
    maxLength: 4000,
    lines: 4,
    hasCounter: true,
  },
] as const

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
  const favoriteLocations = useCubit(FavoriteLocationsListCubit)
  const favoritesLocation = useCubit(FavoritesLocationCubit)
  const locationManager = useCubit(LocationManagerCubit)
  const mapRender = useCubit(MapRenderCubit)
  const isMapShown = useCubitState(MapRenderCubit)
  const isLoading = useCubitState(
    FavoriteLocationsListCubit,
    (state) => state instanceof FavoriteLocationsListStateLoading,
  )

  // What other pages write into the form comes with a new page.
  const [{ form, isEditing, hasMadeAChange }] = useState(favoriteForm.state)
  const { adressName = '', position, locationType = other } = form
  const [type, setType] = useState(locationType)
  const [texts, setTexts] = useState({
    labelAdress: (locationType === other && form.labelAdress) || '',
    building: form.building ?? '',
    referencePoint: form.referencePoint ?? '',
    aditionalInstructions: form.aditionalInstructions ?? '',
  })
  const labelAdress = type === other ? texts.labelAdress : undefined

  // The form can be saved when it differs from what it began with, or when the last touch allows it all the same.
  const [isAllowedAsIs, setIsAllowedAsIs] = useState(isEditing || hasMadeAChange)
  const isFilled = [adressName, texts.building, texts.referencePoint].every((text) => text.trim())
  const hasChanged =
    type !== form.locationType ||
    (['labelAdress', 'building', 'referencePoint'] as const).some((name) => texts[name] !== form[name])
  const isNamed = labelAdress === undefined || labelAdress.trim() !== ''
  const canSave = position !== undefined && isFilled && (hasChanged ? isNamed : isAllowedAsIs)

  const keepInputs = () =>
    favoriteForm.saveForm(new FavoriteLocationModel({ ...texts, labelAdress, adressName, locationType: type }))
  const search = () => {
    keepInputs()
    const [street] = adressName.split(',', 1)
    ZuviRouter.popAndPush('/location', { extra: { enum: origin, search: street } })
  }
  const adjustOnMap = () => {
    keepInputs()
    favoritesLocation.hold({ location: position })
    ZuviRouter.popAndPush('/location/map-search', { extra: { enum: origin } })
  }

  const leave = () => {
    favoriteForm.clearForm()
    ZuviRouter.popUntil(origin === LocationPageFromEnum.marketCheckout ? '/market_checkout' : 'favorite_locations')
  }
  const leaveSaved = () => {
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
  }

  const isSaving = useRef(false)
  const save = ({ override = false } = {}) => {
    keepInputs()
    isSaving.current = true
    const address = CustomerAddress.fromForm(favoriteForm.state.form.copyWith({ labelAdress }))
    void favoriteLocations.saveOrUpdateAddresses(address, { override })
  }
  useCubitListener(FavoriteLocationsListCubit, (state) => {
    const mustAsk = state instanceof FavoriteLocationsListStateOverride
    const isAnswer = state instanceof FavoriteLocationsListStateLoaded && (state.saveFailed || state.action)
    // The list also tells of what others do with it.
    if (!isSaving.current || !(mustAsk || isAnswer)) return
    isSaving.current = false
    if (mustAsk) askToReplace(state.type, () => save({ override: true }))
    else if (state.saveFailed) utilOrderErrorMessage({ body: translate('trouble_saving_info') })
    else leaveSaved()
  })

  const goBack = () => {
    if (favoriteLocations.state instanceof FavoriteLocationsListStateOverride) favoriteLocations.setLoadedState()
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
              <h2>{translate('favorites_locations_form_save_as')}</h2>
              <div
                role="radiogroup"
                aria-label={translate('favorites_locations_form_save_as')}
                className={styles.types}
              >
                {[home, work, other].map((each) => (
                  <FavoriteLocationsTypeButton
                    key={each}
                    type={each}
                    isSelected={each === type}
                    onTap={() => {
                      setType(each)
                      setIsAllowedAsIs(hasMadeAChange)
                    }}
                  />
                ))}
              </div>
              {inputs
                .filter(({ name }) => name !== 'labelAdress' || type === other)
                .map(({ name, ...input }) => (
                  <FavoriteLocationInput
                    key={name}
                    {...input}
                    value={texts[name]}
                    onChanged={(text) => {
                      setTexts({ ...texts, [name]: text })
                      setIsAllowedAsIs(hasMadeAChange || name === 'aditionalInstructions')
                    }}
                  />
                ))}
              <SharedAcceptBtn
                text={translate(isEditing ? 'save' : 'form_card_btn')}
                isEnabled={canSave && !isLoading}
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
