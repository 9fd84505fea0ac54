import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { ZuviRouter } from '@/app/core/routes/router'
import { AppLockedCubit } from '@/app/features/app_lock/presentation/cubit/app_locked_cubit'
import { areCouriersLocked } from '@/app/features/app_lock/presentation/cubit/app_locked_state'
import { explainLock } from '@/app/features/app_lock/utils/explain_lock'
import type { CourierOrderModel } from '@/app/features/order/data/models/courier_order_model'
import { showMessageCard } from '@/app/shared/presentation/widgets/dialogs/show_message_card'
import { RouteMapCubit } from '../presentation/cubit/route_map_cubit'
import { backToStops } from './map_route_router'
import { cleanRouteMapCubit } from './navigate_home'

/**
 * Begins an errand like this one if couriers can be ordered, unless the customer has turned to something else meanwhile.
 * Where stops of another would be lost, they are asked first.
 */
export async function repeatOrder(order: CourierOrderModel, isStillWanted: () => boolean): Promise<void> {
  const appLocked = injector.get(AppLockedCubit)
  if (areCouriersLocked(appLocked.state)) return explainLock(appLocked)
  const route = injector.get(RouteMapCubit)
  if (route.state.isWorthKeeping && !(await askToReplace())) return
  const pictures = await route.fetchPictures(order)
  if (!isStillWanted()) return
  // Whether the company still pays is asked before the errand gets a price.
  await preferences.set({ selectCorporate: order.orderDetails?.isCorporate === 1 })
  cleanRouteMapCubit()
  route.repeatOrder(order, pictures)
  // A place that the order doesn't tell is chosen anew first.
  if (route.state.routeEditing) return backToStops()
  ZuviRouter.popUntil('/home')
  void ZuviRouter.router.push('/map_routes/map-routes-confirm')
}

const askToReplace = () =>
  showMessageCard({
    title: translate('repeat_order_title'),
    body: translate('repeat_order_text'),
    btnName: translate('repeat_order'),
    secondBtnName: translate('route_delete_point_cancel'),
  })
