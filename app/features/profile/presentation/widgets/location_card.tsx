import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import type { CustomerAddress } from '@/app/features/location/data/models/customer_address'
import { LocationPageFromEnum } from '@/app/features/location/enums/location_page_from_enum'
import { getFullAddress, utilTranslateAddressAlias } from '@/app/features/location/utils/address_texts'
import { askYesOrNo } from '@/app/shared/presentation/widgets/dialogs/shared_alert_dialog'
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
  const askToDelete = async () => {
    if (await askYesOrNo(questionRed, translate('delete_location_alert')))
      void favoriteLocations.deleteAddresses(address)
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
