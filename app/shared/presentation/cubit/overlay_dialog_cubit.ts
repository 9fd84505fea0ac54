import type { ReactNode } from 'react'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { wait } from '@/app/utils/time/wait'

export interface Overlay {
  readonly barrierColor: string
  readonly child: ReactNode
}

/** Lets holders cover the whole screen while they work. The home page shows what they ask for. */
export class OverlayDialogCubit extends Cubit<readonly Overlay[]> {
  constructor() {
    super([])
  }

  /** Gives what uncovers the screen again, unless other work still covers it. */
  activateOverlay(barrierColor: string, child: ReactNode): (options?: { pAwait?: boolean }) => Promise<void> {
    const overlay = { barrierColor, child }
    this.emit([...this.state, overlay])
    return async ({ pAwait = true } = {}) => {
      if (pAwait) await wait(250)
      this.emit(this.state.filter((other) => other !== overlay))
    }
  }
}

injector.registerLazySingleton(OverlayDialogCubit, () => new OverlayDialogCubit())
