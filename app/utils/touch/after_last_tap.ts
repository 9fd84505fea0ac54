/** The second and third tap of a hasty finger are not meant for what its first has opened, uncovered or set moving. */
export const hasty = { restMs: 250, longestMs: 600 }

/**
 * Tells when nobody has tapped for so long, at the latest after `longestMs`, and takes that back if a tap from before turns
 * up only then: a busy phone hears of them late. Gives what ends it.
 */
export function afterLastTap(
  ms: number,
  tell: (isResting: boolean) => void,
  longestMs = Infinity,
  last = performance.now(),
): () => void {
  const latest = last + longestMs
  let timer = 0
  const restsAt = () => Math.min(last + ms, latest)
  const wait = () => {
    clearTimeout(timer)
    timer = window.setTimeout(() => tell(true), restsAt() - performance.now())
  }
  const hear = ({ timeStamp }: PointerEvent) => {
    if (timeStamp >= restsAt()) return
    last = Math.max(last, timeStamp)
    tell(false)
    wait()
  }
  addEventListener('pointerdown', hear)
  wait()
  return () => {
    clearTimeout(timer)
    removeEventListener('pointerdown', hear)
  }
}
