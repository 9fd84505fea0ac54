/*
 * Shows the button that leads from the stops to the confirmation page, and enables it only while
 * the route is complete. A tap first checks the connection, then folds the way back in
 * `RouteMapCubit` and pushes the next page.
 */
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { DisableWidget } from '@/app/shared/presentation/widgets/wrappers/disable_widget'
import { RouteMapCubit } from '../cubit/route_map_cubit'
import styles from './button_end.module.css'
import { SharedAcceptBtnLoading } from './shared_accept_btn_loading'

/** Goes on with the route once all its stops are complete. */
export function ButtonEnd() {
  const route = useCubit(RouteMapCubit)
  const internet = useCubit(InternetCubit)
  const page = usePage()
  // `every` is also true for an empty list, so the length is checked too: a single valid stop
  // gives 1 > 1, which is false, and the button stays disabled.
  const isComplete = useCubitState(
    RouteMapCubit,
    ({ routes, routeEditing }) => !routeEditing && routes.length > 1 && routes.every(({ isValid }) => isValid),
  )
  const goOn = async () => {
    const isOnline = await internet.hasConnection()
    // The connection check takes time, and a customer who has left meanwhile must not be sent on.
    if (!page.isHere) return
    if (!isOnline) return utilOrderErrorMessage({ body: translate('trouble_loading') })
    route.foldWayBack()
    void page.push('/map_routes/map-routes-confirm')
  }
  return (
    <footer className={styles.bar}>
      <DisableWidget isDisabled={!isComplete} fade>
        <SharedAcceptBtnLoading
          text={translate('confirm_points_buttons')}
          width={300}
          height={38}
          fontSize={17}
          fontWeight={700}
          onTap={goOn}
        />
      </DisableWidget>
    </footer>
  )
}
