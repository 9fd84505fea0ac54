import { afterLastTap, hasty } from './after_last_tap'

/** What scrolls says so more often than that, in ms. */
const stillMs = 50

interface Calm {
  /** How long it lasts at least, in ms. */
  restMs?: number
  /** What the area moves with: anything, unless told otherwise. */
  scroller?: EventTarget
}

/** For what sets an area moving: what has only just come under the finger takes none of its next hasty taps. */
export function takeNoHastyTaps(
  { dataset }: HTMLElement,
  { restMs = hasty.restMs, scroller = window }: Calm = {},
): void {
  const start = performance.now()
  dataset['takesNoTaps'] = `${start}`
  let movedAt = start
  const hear = () => (movedAt = performance.now())
  scroller.addEventListener('scroll', hear, { capture: true })
  let timer = 0
  const free = () => {
    const now = performance.now()
    if (now - movedAt < stillMs && now - start < hasty.longestMs) return freeSoon()
    stop()
    scroller.removeEventListener('scroll', hear, { capture: true })
    // Unless it has moved again.
    if (dataset['takesNoTaps'] === `${start}`) delete dataset['takesNoTaps']
  }
  const freeSoon = () => void (timer = window.setTimeout(free, stillMs))
  // A busy phone hears of a tap from before only when this is over, and then has yet to tell what it hits.
  const change = (isResting: boolean) => (isResting ? freeSoon() : clearTimeout(timer))
  const stop = afterLastTap(restMs - stillMs, change, hasty.longestMs)
}
