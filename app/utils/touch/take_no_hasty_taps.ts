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
  const free = () => {
    stop()
    const now = performance.now()
    if (now - movedAt < stillMs && now - start < hasty.longestMs) return void setTimeout(free, stillMs)
    scroller.removeEventListener('scroll', hear, { capture: true })
    // Unless it has moved again.
    if (dataset['takesNoTaps'] === `${start}`) delete dataset['takesNoTaps']
  }
  const stop = afterLastTap(restMs, (isResting) => isResting && free(), hasty.longestMs)
}
