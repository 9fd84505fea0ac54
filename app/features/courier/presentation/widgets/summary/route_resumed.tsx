import { useEffect } from 'react'
import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { AppExpansionTile } from '@/zuvi_ds/elements/expansion_tile/app_expansion_tile'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import { nameOfVehicle } from '../../../data/models/fare_estimate_model'
import { deliveryTimeText } from '../../../utils/delivery_time_texts'
import { backToStops } from '../../../utils/map_route_router'
import { vehiclePictures } from '../../../utils/vehicle_pictures'
import { PolylinesRoutesCubit } from '../../cubit/polylines_routes_cubit'
import { RouteMapCubit } from '../../cubit/route_map_cubit'
import { useDeliveryTime, useIsLate } from '../../cubit/use_delivery_time'
import { PolylineDistance, PolylineDuration } from '../polylines_settings'
import { PolylinesMapWidget } from './polylines_map_widget'
import styles from './route_resumed.module.css'

/** The way of the errand in small, with what goes it, and when. */
export function RouteResumed() {
  const vehicle = useCubitState(RouteMapCubit, (state) => state.vehicle)
  const deliveryTime = useDeliveryTime()
  const isLate = useIsLate()
  useEffect(() => {
    if (isLate) void utilShowFlushBar(AppIcons.clock, translate('step3_schedule_over'), { duration: 6000 })
  }, [isLate])
  const { response, totalDistance, totalDuration } = useCubitState(PolylinesRoutesCubit)
  const edit = (
    <button className="touch" aria-label={translate('edit_route')} onClick={backToStops}>
      <Icon icon={AppIcons.pencil} size={19} color="var(--ink-faint)" />
    </button>
  )
  return (
    <AppExpansionTile
      title={translate('step3_route_resumed')}
      leading={<Icon icon={AppIcons.route} size={26} color="var(--brand)" />}
      trailing={edit}
      initiallyExpanded
    >
      <div className={styles.summary}>
        <div className={styles.map}>
          <PolylinesMapWidget />
        </div>
        <div className={styles.facts}>
          {response && <PolylineDistance distance={totalDistance} />}
          <p className={styles.vehicle}>
            {translate('step3_vehicle')}:
            <TintedImage
              src={vehiclePictures[vehicle]}
              color="var(--brand)"
              width={25}
              height={25}
              label={nameOfVehicle(vehicle)}
            />
          </p>
        </div>
        {deliveryTime ? (
          <p>
            {translate('step3_schedule')}
            <b>{deliveryTimeText(deliveryTime)}</b>
          </p>
        ) : (
          totalDuration > 0 && <PolylineDuration duration={totalDuration} />
        )}
      </div>
    </AppExpansionTile>
  )
}
