import { injector } from '@/app/core/DI/service_locator'
import { OverlayDialogCubit } from '../../cubit/overlay_dialog_cubit'
import { activateLoadingOverlay } from './activate_loading_overlay'

/** What takes no longer needs no sign that it is under way. */
const unnoticedMs = 300

/** Covers the screen while the customer waits for this. */
export async function coverWhile<T>(work: Promise<T>): Promise<T> {
  let uncover: ReturnType<typeof activateLoadingOverlay> | undefined
  const timer = setTimeout(() => (uncover = activateLoadingOverlay(injector.get(OverlayDialogCubit))), unnoticedMs)
  try {
    return await work
  } finally {
    clearTimeout(timer)
    await uncover?.({ pAwait: false })
  }
}
