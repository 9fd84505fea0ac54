import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import { AppLockedCubit } from '@/app/features/app_lock/presentation/cubit/app_locked_cubit'
import { areCouriersLocked } from '@/app/features/app_lock/presentation/cubit/app_locked_state'
import { explainLock } from '@/app/features/app_lock/utils/explain_lock'
import type { OrderModel } from '@/app/features/order/data/models/order_model'

/** Begins an errand, or goes on with the one there is, if couriers can be ordered. Its code stays away from the app's start. */
export async function openErrand(): Promise<void> {
  const appLocked = injector.get(AppLockedCubit)
  if (areCouriersLocked(appLocked.state)) return explainLock(appLocked)
  const { mapRouteRouter } = await import('./utils/map_route_router')
  return mapRouteRouter()
}

/** Gives the errand up if one of these orders turns out to be it. */
export async function forgetErrandIfOrdered(orders: readonly OrderModel[]): Promise<void> {
  if (!preferences.errand || orders.length === 0) return
  const { cleanIfOrdered } = await import('./utils/navigate_home')
  cleanIfOrdered(orders)
}
