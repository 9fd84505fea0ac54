import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import type { CustomerAddress } from '@/app/features/location/data/models/customer_address'
import { LocationPageFromEnum } from '@/app/features/location/enums/location_page_from_enum'
import { getFullAddress, utilTranslateAddressAlias } from '@/app/features/location/utils/address_texts'
import { askYesOrNo } from '@/app/shared/presentation/widgets/dialogs/shared_alert_dialog'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import questionRed from '@/assets/icons/question-red.png'
import { addressTypeIcons } from '../address_type_icons'
import { FavoriteLocationsListCubit } from '../cubit/favorite_locations_list_cubit'
import { ProfileOptionsTile } from './profile_options_tile'

/** A saved address that can be edited and deleted. */
export function LocationCard({ address }: { address: CustomerAddress }) {
  const page = usePage()
  const favoriteLocations = useCubit(FavoriteLocationsListCubit)

  const edit = () =>
    void page.push('/profile/favorite_locations/form', {
      extra: { enum: LocationPageFromEnum.favorites, form: address.toForm() },
    })
  const remove = async () => {
    await favoriteLocations.deleteAddresses(address)
    if (favoriteLocations.state.status === 'failed' && page.isHere)
      utilOrderErrorMessage({ body: translate('trouble_saving_info') })
  }
  const askToDelete = async () => {
    if (await askYesOrNo(questionRed, translate('delete_location_alert'))) void remove()
  }
  return (
    <ProfileOptionsTile
      icon={addressTypeIcons[address.type]}
      title={utilTranslateAddressAlias(address.alias)}
      subtitle={getFullAddress(address)}
      onEdit={edit}
      onDelete={askToDelete}
    />
  )
}
