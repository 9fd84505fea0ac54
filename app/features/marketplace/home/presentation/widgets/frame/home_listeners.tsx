import { useRef } from 'react'
import { useCubitListener } from '@/app/core/cubit/cubit_hooks'
import type { Close } from '@/app/core/routes/page_stack'
import { LocalNotificationsCubit } from '@/app/features/marketplace/shared/presentation/cubit/local_notifications_cubit'
import { OverlayDialogCubit, type Overlay } from '@/app/shared/presentation/cubit/overlay_dialog_cubit'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { utilShowOverlayDialog } from '@/app/shared/presentation/widgets/overlay/util_show_overlay_dialog'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'

/** Shows what holders of the whole app ask for, which have no view of their own. */
export function HomeListeners() {
  const shown = useRef(new Map<Overlay, Close>()).current
  useCubitListener(OverlayDialogCubit, (overlays) => {
    for (const overlay of overlays) {
      if (shown.has(overlay)) continue
      void utilShowOverlayDialog((close) => {
        shown.set(overlay, close)
        return overlay.child
      }, overlay.barrierColor)
    }
    for (const [overlay, close] of shown) {
      if (overlays.includes(overlay)) continue
      shown.delete(overlay)
      close()
    }
  })

  useCubitListener(LocalNotificationsCubit, (notification) => {
    if (!notification) return
    const { message, body, backgroundColor } = notification
    void utilShowFlushBar(AppIcons.checkCircle, message, { body, backgroundColor, iconColor: 'var(--success)' })
  })

  return null
}
