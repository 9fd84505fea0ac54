import { useEffect } from 'react'
import { useCubit, useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { usePage } from '@/app/core/routes/page'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { showMessageCard } from '@/app/shared/presentation/widgets/dialogs/show_message_card'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import exclamationAdd from '@/assets/images/exclamation_add.png'
import { backToStops } from '../../utils/map_route_router'
import { PolylinesRoutesCubit } from '../cubit/polylines_routes_cubit'
import { RouteMapCubit } from '../cubit/route_map_cubit'
import { CourierPageFrame } from '../widgets/courier_page_frame'
import { InteractivePolylineMapWidget } from '../widgets/interactive_polyline_map_widget'

/** The finished route on the map: the way through the streets, and whether another order is better. */
export default function MapRoutesConfirmPage() {
  useScreenName('zuvi_page_courier_confirm')
  const route = useCubit(RouteMapCubit)
  const polylines = useCubit(PolylinesRoutesCubit)
  const page = usePage()
  useEffect(() => {
    const { routes, isRoundTrip } = route.state
    polylines.emitInitState()
    if (routes.length > 1) void polylines.getPolyLinesOptimize(routes, false, isRoundTrip)
  }, [route, polylines])

  useCubitListener(PolylinesRoutesCubit, ({ status }) => {
    // Whoever has gone on sees the way as it is.
    if (!page.isHere) return
    if (status === 'failed') utilOrderErrorMessage({ body: translate('trouble_loading') })
    if (status === 'not_shorter') void tellThatNothingIsGained()
  })
  useBackGuard(backToStops)
  return (
    <CourierPageFrame step={1}>
      <InteractivePolylineMapWidget />
    </CourierPageFrame>
  )
}

const tellThatNothingIsGained = () =>
  showMessageCard({
    image: exclamationAdd,
    title: translate('route_not_optimize_title'),
    body: translate('route_not_optimize_text'),
    btnName: translate('ok'),
  })
