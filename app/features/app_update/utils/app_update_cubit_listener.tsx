import { injector } from '@/app/core/DI/service_locator'
import { openOutside } from '@/app/utils/navigation/open_outside'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import { AppUpdateCubit } from '../presentation/cubit/app_update_cubit'
import { AppUpdateStateForceUpdate, type AppUpdateState } from '../presentation/cubit/app_update_state'
import { VersionForceModal } from '../presentation/widgets/version_force_modal'
import { VersionModal } from '../presentation/widgets/version_modal'

/** Asks for an update, or insists on it, unless a dialog does so already. */
export function appUpdateCubitListener(state: AppUpdateState): void {
  if (!('downloadUrl' in state)) return
  const appUpdate = injector.get(AppUpdateCubit)
  appUpdate.counterIncrement()
  if (appUpdate.counter !== 1) return

  const onUpdate = () => void openOutside(state.downloadUrl)
  const closed =
    state instanceof AppUpdateStateForceUpdate
      ? utilShowAlertDialog(() => <VersionForceModal onUpdate={onUpdate} />, { isGate: true })
      : utilShowAlertDialog((close) => <VersionModal onUpdate={onUpdate} close={close} />)
  void closed.then(() => appUpdate.changeModalIsOpen())
}
