import { useEffect } from 'react'
import { usePage } from '@/app/core/routes/page'
import { ZuviRouter } from '@/app/core/routes/router'
import { LottiePage } from '../lottie/lottie_page'
import { utilShowOverlayDialog } from './util_show_overlay_dialog'

/** What takes no longer needs no sign that it is under way. */
const unnoticedMs = 300

interface CoverOptions {
  /** What a link leads to is for the customer wherever they are by then. */
  isOfLink?: boolean
}

/** Covers the screen while the customer waits for this. Who turns back or is led elsewhere meanwhile gets nothing. */
export async function coverWhile<T>(work: Promise<T>, { isOfLink = false }: CoverOptions = {}): Promise<T | undefined> {
  const { router } = ZuviRouter
  const { top } = router
  let uncover = () => {}
  const givenUp = new Promise<undefined>((resolve) => {
    uncover = coverSoon({ onUncovered: () => resolve(undefined) })
  })
  let answer: T | undefined
  try {
    answer = await Promise.race([work, givenUp])
  } finally {
    uncover()
  }
  return isOfLink || top === router.top ? answer : undefined
}

/** The same for what a page waits for, as long as the customer is there. */
export function useCover(isWaiting: boolean): void {
  const page = usePage()
  useEffect(() => (isWaiting ? coverSoon({ isWanted: () => page.isHere }) : undefined), [page, isWaiting])
}

/** Gives what ends it. */
function coverSoon({ isWanted = () => true, onUncovered = () => {} }): () => void {
  const cover = async () => {
    if (!isWanted()) return
    await utilShowOverlayDialog((close) => {
      uncover = close
      return <LottiePage width={250} height={160} />
    }, 'rgb(255 255 255 / 80%)')
    onUncovered()
  }
  const timer = setTimeout(() => void cover(), unnoticedMs)
  let uncover = () => clearTimeout(timer)
  return () => uncover()
}
