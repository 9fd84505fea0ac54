import type { ReactNode } from 'react'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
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
  #open: readonly OverlayDialogStateOverlay[] = []

  constructor() {
    super(new OverlayDialogStateInitial())
  }

  get isOpenOverlay(): boolean {
    return this.#open.length > 0
  }

  /** Gives what uncovers the screen again, unless other work still covers it. */
  activateOverlay(barrierColor: string, child: ReactNode): (options?: CloseOverlayOptions) => Promise<void> {
    const overlay = new OverlayDialogStateOverlay(barrierColor, child)
    this.#open = [...this.#open, overlay]
    this.emit(new OverlayDialogStateInitial())
    this.emit(overlay)
    return (options) => this.#close([overlay], options)
  }

  /** Ends whatever covers the screen now. */
  closeOverlay(options?: CloseOverlayOptions): Promise<void> {
    return this.#close(this.#open, options)
  }

  async #close(
    overlays: readonly OverlayDialogStateOverlay[],
    { pAwait = true, routeToPopUntil }: CloseOverlayOptions = {},
  ): Promise<void> {
    this.#open = this.#open.filter((overlay) => !overlays.includes(overlay))
    this.emit(new OverlayDialogStateInitial())
    if (pAwait) await wait(250)
    if (routeToPopUntil === undefined) this.emit(new OverlayDialogStateCloseOverlay(overlays))
    else ZuviRouter.popUntil(routeToPopUntil, { validateActualPath: true })
  }
}

injector.registerLazySingleton(OverlayDialogCubit, () => new OverlayDialogCubit())
