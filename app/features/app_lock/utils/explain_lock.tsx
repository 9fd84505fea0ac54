import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import type { AppLockedCubit } from '../presentation/cubit/app_locked_cubit'
import { LockDialog } from '../presentation/widgets/lock_dialog'

/** Tells why something can't be ordered, then asks the backend whether that still holds. */
export function explainLock(appLocked: AppLockedCubit): void {
  void utilShowAlertDialog((close) => {
    const checkAgain = () => {
      void appLocked.checkIfAppisDown()
      close()
    }
    return <LockDialog onPressed={checkAgain} />
  })
}
