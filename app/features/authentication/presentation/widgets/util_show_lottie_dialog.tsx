import type { Close } from '@/app/core/routes/page_stack'
import { ZuviRouter } from '@/app/core/routes/router'
import { LottiePage } from '@/app/shared/presentation/widgets/lottie/lottie_page'

/** Covers the screen with the loading animation and gives what takes it away; customers can do so, too. */
export function utilShowLottieDialog(): Close<void> {
  let closeDialog: Close<void> = () => {}
  void ZuviRouter.router.show<void>(
    (close) => {
      closeDialog = close
      return <LottiePage width={280} height={200} />
    },
    { kind: 'dialog', barrierColor: 'white' },
  )
  return closeDialog
}
