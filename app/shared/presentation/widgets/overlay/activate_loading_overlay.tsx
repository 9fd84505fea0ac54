import type { OverlayDialogCubit } from '../../cubit/overlay_dialog_cubit'
import { LottiePage } from '../lottie/lottie_page'

/** Covers the screen with the moving mark while something works, and gives what ends that. */
export function activateLoadingOverlay(overlay: OverlayDialogCubit): ReturnType<OverlayDialogCubit['activateOverlay']> {
  return overlay.activateOverlay('rgb(255 255 255 / 80%)', <LottiePage width={250} height={160} />)
}
