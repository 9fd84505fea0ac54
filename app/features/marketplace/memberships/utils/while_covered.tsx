import { ZuviRouter } from '@/app/core/routes/router'
import { LottiePage } from '@/app/shared/presentation/widgets/lottie/lottie_page'
import { ClosesOnBack } from '@/app/shared/presentation/widgets/overlay/util_show_overlay_dialog'

/** Covers the screen while something works. Nothing comes of it for a customer who has turned back meanwhile. */
export async function whileCovered<T>(work: Promise<T>): Promise<{ value: T } | undefined> {
  let uncover = (_hasWaited: true) => {}
  const uncovered = ZuviRouter.router.show<true>(
    (close) => {
      uncover = close
      return (
        <ClosesOnBack close={() => close()}>
          <LottiePage width={250} height={160} />
        </ClosesOnBack>
      )
    },
    { kind: 'dialog', barrierColor: 'rgb(255 255 255 / 80%)' },
  )
  const value = await work
  uncover(true)
  return (await uncovered) && { value }
}
