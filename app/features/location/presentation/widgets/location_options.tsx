import { useRef } from 'react'
import { useCubit, useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { SharedSelectMap } from '@/app/shared/presentation/widgets/location/shared_select_map'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { HomeCubitOrLocalManagerCubitEnum } from '../../enums/home_cubit_or_local_manager_cubit_enum'
import { LocationPageFromEnum } from '../../enums/location_page_from_enum'
import { closeLocationPages, getCubitType } from '../location_page_origins'

/** The ways to a place without searching. */
export function LocationOptions({ origin }: { origin: LocationPageFromEnum }) {
  const isHome = origin === LocationPageFromEnum.home
  const type = getCubitType(origin, HomeCubitOrLocalManagerCubitEnum.localManagerCubit)
  const holder = useCubit(type)
  const ofMap = useCubit(getCubitType(origin, HomeCubitOrLocalManagerCubitEnum.home))
  const isPositionWanted = useRef(false)

  // The app's holder also tells what nobody here has asked for, such as the first position after the start.
  useCubitListener(type, ({ status }) => {
    if (!isPositionWanted.current) return
    if (isHome && status === 'located') closeLocationPages()
    if (status !== 'failed') return
    // What follows is the place where the app has delivered so far.
    isPositionWanted.current = false
    void utilShowFlushBar(AppIcons.warning, translate('position_not_found'), {
      iconColor: 'var(--error-glow)',
      flushbarPosition: 'bottom',
    })
  })
  const useMyPosition = () => {
    isPositionWanted.current = true
    void holder.getCurrentLocation({ executeCompareCachePositionWithFavoriteLocations: isHome })
  }
  return (
    <>
      <SharedSelectMap label={translate('my_actual_location')} icon={AppIcons.mapPin} onTap={useMyPosition} />
      <SharedSelectMap
        label={translate('select_location_in_map')}
        icon={AppIcons.map}
        onTap={() => void ofMap.getLocationForMap()}
      />
    </>
  )
}
