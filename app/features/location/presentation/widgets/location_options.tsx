import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { SharedSelectMap } from '@/app/shared/presentation/widgets/location/shared_select_map'
import { coverWhile } from '@/app/shared/presentation/widgets/overlay/cover_while'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import type { PlaceWanted } from '../../pages'
import { tellNotFound } from '../../utils/tell_not_found'
import { LocationManagerCubit, type ChosenPlace } from '../cubit/location_manager_cubit'

interface LocationOptionsProps {
  wanted: PlaceWanted
  onSelect: (place: ChosenPlace) => void
}

/** The ways to a place without searching. */
export function LocationOptions({ wanted, onSelect }: LocationOptionsProps) {
  const page = usePage()
  const locationManager = useCubit(LocationManagerCubit)

  const useMyPosition = async () => {
    const place = await coverWhile(locationManager.findCustomer())
    if (place?.location) onSelect({ ...place, location: place.location, compareWithFavorites: true })
    else if (place) tellNotFound('position_not_found')
  }
  const openMap = async () => {
    const start = await coverWhile(locationManager.getLocationForMap())
    if (start) page.replace('/location/map-search', { extra: { ...wanted, start } })
  }
  return (
    <>
      <SharedSelectMap
        label={translate('my_actual_location')}
        icon={AppIcons.mapPin}
        onTap={() => void useMyPosition()}
      />
      <SharedSelectMap label={translate('select_location_in_map')} icon={AppIcons.map} onTap={() => void openMap()} />
    </>
  )
}
