import { useEffect, useRef, type ReactNode } from 'react'
import { afterLastTap } from '@/app/utils/touch/after_last_tap'
import { takeNoHastyTaps } from '@/app/utils/touch/take_no_hasty_taps'
import styles from './calm_room.module.css'

/** As long as a finger may still be on its way to where something was, in ms. */
const aimMs = 600
/** Whoever has tapped nothing for so long is not about to, in ms. */
const restMs = 2000

/** When that was. A tap has also started the app. */
let lastTap = 0
globalThis.window?.addEventListener('pointerdown', ({ timeStamp }) => (lastTap = timeStamp))

/**
 * Room for what comes and goes above something to tap. It grows with its content at once, and shrinks only when the hand
 * rests. What it moves takes no tap meanwhile.
 */
export function CalmRoom({ children }: { children: ReactNode }) {
  const content = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const room = content.current!.parentElement!
    let height: number | undefined
    let stopWaiting = () => {}
    const fit = (wanted: number, isSeen = true) => {
      height = wanted
      room.style.height = `${height}px`
      if (isSeen) takeNoHastyTaps(room, { restMs: aimMs })
    }
    const observer = new ResizeObserver(([entry]) => {
      const wanted = entry!.borderBoxSize[0]!.blockSize
      stopWaiting()
      if (height === undefined || room.closest('[data-place="uncovered"]')) fit(wanted, false)
      else if (wanted > height) fit(wanted)
      else if (wanted < height) {
        stopWaiting = afterLastTap(restMs, (isResting) => isResting && fit(wanted), Infinity, lastTap)
      }
    })
    observer.observe(content.current!)
    return () => {
      observer.disconnect()
      stopWaiting()
    }
  }, [])
  return (
    <div className={styles.room}>
      <div ref={content} className={styles.content}>
        {children}
      </div>
    </div>
  )
}
