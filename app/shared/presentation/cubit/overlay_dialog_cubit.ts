import { injector } from '@/app/core/DI/service_locator'
import type { ReactNode } from 'react'
import { Cubit } from '@/app/core/cubit/cubit'
import { ZuviRouter } from '@/app/core/routes/router'
import { wait } from '@/app/utils/time/wait'
import {
  OverlayDialogStateCloseOverlay,
  OverlayDialogStateInitial,
  OverlayDialogStateOverlay,
  type OverlayDialogState,
} from './overlay_dialog_state'

interface CloseOverlayOptions {
  pAwait?: boolean
  /** Closes everything above this page, too. */
  routeToPopUntil?: string
}

/** Lets holders cover the whole screen while they work. The home page opens and closes what they ask for. */
export class OverlayDialogCubit extends Cubit<OverlayDialogState> {
  constructor() {
    super(new OverlayDialogStateInitial())
  }

  get isOpenOverlay(): boolean {
    return this.state instanceof OverlayDialogStateOverlay
  }

  activateOverlay(barrierColor: string, child: ReactNode): void {
    this.emit(new OverlayDialogStateInitial())
    this.emit(new OverlayDialogStateOverlay(barrierColor, child))
  }

  async closeOverlay({ pAwait = true, routeToPopUntil }: CloseOverlayOptions = {}): Promise<void> {
    this.emit(new OverlayDialogStateInitial())
    if (pAwait) await wait(250)
    if (routeToPopUntil === undefined) this.emit(new OverlayDialogStateCloseOverlay())
    else ZuviRouter.popUntil(routeToPopUntil, { validateActualPath: true })
  }
}

injector.registerLazySingleton(OverlayDialogCubit, () => new OverlayDialogCubit())
