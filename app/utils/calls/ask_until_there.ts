import { injector } from '@/app/core/DI/service_locator'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { GrowingPauses } from '../time/growing_pauses'
import { shareRunning } from './share_running'

/** Gives what asks again for something that a first request may not have brought, until it is there. */
export function askUntilThere(isThere: () => boolean, ask: () => Promise<unknown>): () => Promise<void> {
  let pauses: GrowingPauses | undefined
  return shareRunning(async () => {
    if (isThere()) return
    pauses ??= new GrowingPauses(injector.get(InternetCubit))
    pauses.restart()
    while (!isThere()) {
      await pauses.next()
      // Others may have asked meanwhile.
      if (!isThere()) await ask()
    }
  })
}
