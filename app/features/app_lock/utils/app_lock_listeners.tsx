import { useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { injector } from '@/app/core/DI/service_locator'
import type { Close } from '@/app/core/routes/page_stack'
import { ZuviRouter } from '@/app/core/routes/router'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import { AppLockedCubit } from '../presentation/cubit/app_locked_cubit'
import { AppLockedStateUnlocked, isLockedBy, type AppLockedState } from '../presentation/cubit/app_locked_state'
import { LockmodalisopenCubit } from '../presentation/cubit/lockmodalisopen_cubit'
import { LockDialog } from '../presentation/widgets/lock_dialog'
import { SharedTextLocked } from '../presentation/widgets/shared_text_locked'

const technical = 'application-technical'

/** Covers the app while the whole service is down. */
export async function appLockedCubitListener(state: AppLockedState): Promise<void> {
  const appLocked = injector.get(AppLockedCubit)
  if (!isLockedBy(state, technical) || appLocked.modalIsOpen) return
  appLocked.changeModalIsOpenLock(true)
  await ZuviRouter.router.show<void>((close) => <LockSheet close={close} />, {
    kind: 'sheet',
    isGate: true,
    barrierColor: 'var(--night)',
  })
  appLocked.changeModalIsOpenLock(false)
}

function LockSheet({ close }: { close: Close<void> }) {
  useCubitListener(AppLockedCubit, (state) => {
    if (state instanceof AppLockedStateUnlocked && state.code === technical) close()
  })
  return <SharedTextLocked />
}

/** On the pages of a courier request: tells that no courier can be ordered, then sends home who has read it there. */
export async function listenerLockAppCourier(state: AppLockedState, navigateHome: () => void): Promise<void> {
  if (isLockedBy(state, 'application-courier') && (await tellOnce())) navigateHome()
}

/** On the home page: tells that nothing can be ordered at all. */
export function listenerLockAppMarketCourier(state: AppLockedState): void {
  if (isLockedBy(state, 'application-market-courier')) void tellOnce()
}

/** Gives whether the customer has read it; nothing while it is being told. */
async function tellOnce(): Promise<true | undefined> {
  const lockModal = injector.get(LockmodalisopenCubit)
  if (lockModal.state.isOpen) return undefined
  lockModal.changeLockModalisopen(true)
  const isRead = await utilShowAlertDialog<true>((close) => <LockDialog onPressed={() => close(true)} />)
  lockModal.changeLockModalisopen(false)
  return isRead
}

/** Whether nothing can be ordered from merchants now. */
export function useListenerLockAppMarket(): boolean {
  return useCubitState(AppLockedCubit, (state) => isLockedBy(state, 'application-market', 'application-market-courier'))
}
