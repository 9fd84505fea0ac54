import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import type { OrderModel } from '@/app/features/order/data/models/order_model'
import { CardListCubit } from '@/app/features/wallet/presentation/cubit/card_list_cubit'
import { showMessageCard } from '@/app/shared/presentation/widgets/dialogs/show_message_card'
import { OrderCourierCubit } from '../presentation/cubit/order_courier_cubit'
import { PolylinesRoutesCubit } from '../presentation/cubit/polylines_routes_cubit'
import { RouteMapCubit } from '../presentation/cubit/route_map_cubit'
import { VehicletypeCubit } from '../presentation/cubit/vehicletype_cubit'

/** Leaves the errand for the home page. Where stops would be lost, the customer is asked first. */
export async function navigateHome(): Promise<void> {
  if (injector.get(RouteMapCubit).state.isWorthKeeping && !(await askToLeave())) return
  cleanRouteMapCubit()
  ZuviRouter.popUntil('/home')
}

/** The same without asking, for when no errand can be sent: the stops wait for better times. */
export function navigateHomeWithoutModal(): void {
  ZuviRouter.popUntil('/home')
}

/** Begins a new errand. */
export function cleanRouteMapCubit(): void {
  const route = injector.get(RouteMapCubit)
  // Who has only had a look keeps to the card that a shop is to charge.
  if (route.state.routes.length > 0) injector.get(CardListCubit).initDefaultCard()
  route.emitInitialState()
  injector.get(PolylinesRoutesCubit).emitInitState()
  injector.get(VehicletypeCubit).setInitial()
  injector.get(OrderCourierCubit).setInitial()
}

/** The same for whoever sees the last one among their orders, since its answer got lost, perhaps together with the app. */
export function cleanIfOrdered(orders: readonly OrderModel[]): void {
  if (injector.get(RouteMapCubit).state.isOrderedWith(orders)) cleanRouteMapCubit()
}

const askToLeave = () =>
  showMessageCard({
    title: translate('route_home_title'),
    body: translate('route_home_descrip'),
    btnName: translate('route_home_btn'),
    secondBtnName: translate('route_delete_point_cancel'),
  })
