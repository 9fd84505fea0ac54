import { injector } from '@/app/core/DI/service_locator'
import type { Close } from '@/app/core/routes/page_stack'
import { openOutside } from '@/app/utils/navigation/open_outside'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import { AppUpdateCubit } from '../presentation/cubit/app_update_cubit'
import { AppUpdateStateForceUpdate, type AppUpdateState } from '../presentation/cubit/app_update_state'
import { VersionForceModal } from '../presentation/widgets/version_force_modal'
import { VersionModal } from '../presentation/widgets/version_modal'

/** Closes the dialog that asks, while it is there. One that insists takes its place. */
let closeQuestion: Close | undefined

/** Asks for an update, or insists on it, unless a dialog does so already. */
export function appUpdateCubitListener(state: AppUpdateState): void {
  if (!('downloadUrl' in state)) return
  const appUpdate = injector.get(AppUpdateCubit)
  appUpdate.counterIncrement()
  const isForced = state instanceof AppUpdateStateForceUpdate
  if (appUpdate.counter !== 1 && !(isForced && closeQuestion)) return

  const onUpdate = () => void openOutside(state.downloadUrl)
  if (isForced) {
    void utilShowAlertDialog(() => <VersionForceModal onUpdate={onUpdate} />, { isGate: true })
    const close = closeQuestion
    closeQuestion = undefined
    return close?.()
  }
  const closed = utilShowAlertDialog((close) => {
    closeQuestion = close
    return <VersionModal onUpdate={onUpdate} close={close} />
  })
  void closed.then(() => {
    if (!closeQuestion) return
    closeQuestion = undefined
    appUpdate.changeModalIsOpen()
  })
}
