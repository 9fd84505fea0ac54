import type { Close } from '@/app/core/routes/page_stack'
import { LottiePage } from '@/app/shared/presentation/widgets/lottie/lottie_page'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'

/** Covers the screen with the loading animation and gives what takes it away; customers can do so, too. */
export function utilShowLottieDialog(): Close<void> {
  let closeDialog: Close<void> = () => {}
  void utilShowAlertDialog(
    (close) => {
      closeDialog = close
      return <LottiePage width={280} height={200} />
    },
    { isDismissible: true, customBarrierColor: 'white' },
  )
  return closeDialog
}
