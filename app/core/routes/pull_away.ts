import { useEffect, useEffectEvent, type RefObject } from 'react'
import { FingerTrail } from '@/app/utils/touch/finger_trail'
import { followPull } from '@/app/utils/touch/follow_pull'

/** From this speed on (px/ms) the finger's direction alone decides, like it does in the phone's own sheets. */
const flingSpeed = 0.5

interface PullAway {
  element: RefObject<HTMLElement | null>
  direction: 'up' | 'down'
  isEnabled: boolean
  /** How much of the element is off its place, from 0 to 1. */
  onMove?: (share: number) => void
  /** The finger has thrown it off; where it was let go it stays. */
  onAway: () => void
}

/**
 * Lets a finger pull an element off the screen: it follows, then leaves or springs back. What scrolls inside it comes
 * first, and keeps the finger for good if its style says `overscroll-behavior: contain` or `touch-action: none`.
 */
export function usePullAway({ element, direction, isEnabled, onMove, onAway }: PullAway): void {
  const moved = useEffectEvent((share: number) => onMove?.(share))
  const away = useEffectEvent(onAway)

  useEffect(() => {
    const pulled = element.current
    if (!pulled || !isEnabled) return
    const sign = direction === 'down' ? 1 : -1
    let trail = new FingerTrail()
    let height = 0

    const move = (distance: number, isHeld: boolean) => {
      pulled.style.transition = isHeld ? 'none' : ''
      pulled.style.transform = distance > 0 ? `translateY(${sign * distance}px)` : ''
      moved(distance / height)
    }
    return followPull(pulled, {
      direction,
      isFree: (touched) => {
        trail = new FingerTrail()
        height = pulled.offsetHeight // measured once: asking while it moves would cost a layout each time
        return !isKept(touched, pulled)
      },
      onMove: (distance, time) => {
        trail.add(distance, time)
        move(distance, true)
      },
      onEnd: ({ type, timeStamp }) => {
        const speed = trail.speedAt(timeStamp)
        const isAway = speed > flingSpeed || (speed > -flingSpeed && trail.distance > height / 2)
        if (isAway && type === 'touchend') away()
        else move(0, false)
      },
    })
  }, [element, direction, isEnabled])
}

/** Whether something from the touched element up to the pulled one wants the finger for itself. */
function isKept(touched: Element | null, pulled: Element): boolean {
  for (let element = touched; element && element !== pulled.parentElement; element = element.parentElement) {
    const { touchAction, overscrollBehaviorY } = getComputedStyle(element)
    const scrolls = element.scrollHeight > element.clientHeight
    if (element.scrollTop > 0 || touchAction === 'none' || (scrolls && overscrollBehaviorY !== 'auto')) return true
  }
  return false
}
