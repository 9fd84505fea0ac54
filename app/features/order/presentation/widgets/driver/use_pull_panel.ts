import { useEffect, type RefObject } from 'react'
import type { WeSlidePositionController } from '@/app/shared/presentation/widgets/we_slide/we_slide_position_controller'
import { FingerTrail } from '@/app/utils/touch/finger_trail'

/** Where the panel comes to rest. */
export const rests = { folded: 0, half: 0.45, full: 1 }
const places = Object.values(rests)

/** How far the panel may be pulled past a rest and still go back to it. */
const tolerance = 0.15

interface PullPanel {
  panel: RefObject<HTMLElement | null>
  /** What scrolls in it. */
  content: RefObject<HTMLElement | null>
  controller: WeSlidePositionController
  /** How far it moves from its lowest to its highest place, in px. */
  travel: number
}

/** Moves a panel with the finger that pulls it or scrolls its content, which scrolls only once the panel is up. */
export function usePullPanel({ panel, content, controller, travel }: PullPanel): void {
  useEffect(() => {
    const scroller = content.current!
    const ended = new AbortController()
    let finger: { x: number; y: number; isMoving: boolean; holdsPanel: boolean } | undefined
    let from = 0
    let way = 0
    let trail = new FingerTrail()

    const begin = ({ touches: [touch, other] }: TouchEvent) => {
      finger = touch && !other ? { x: touch.clientX, y: touch.clientY, isMoving: false, holdsPanel: false } : undefined
      from = controller.position
      way = 0
      trail = new FingerTrail()
    }
    const move = (event: TouchEvent) => {
      const touch = event.touches[0]
      if (!finger || !touch) return
      const [right, up] = [Math.abs(touch.clientX - finger.x), finger.y - touch.clientY]
      if (!finger.isMoving && right > Math.abs(up)) return void (finger = undefined)

      // Browsers report no scrolling beyond the start, so the finger tells when the panel's turn has come.
      const isPanels = controller.position < rests.full || (up < 0 && scroller.scrollTop <= 0)
      const holdsPanel = isPanels || (finger.holdsPanel && event.cancelable)
      finger = { x: touch.clientX, y: touch.clientY, isMoving: true, holdsPanel }
      if (!holdsPanel) return
      if (event.cancelable) event.preventDefault()
      way += up
      trail.add(way, event.timeStamp)
      // First the panel moves, then its content.
      const offset = controller.position * travel + scroller.scrollTop + up
      controller.moveTo(Math.min(rests.full, Math.max(rests.folded, offset / travel)))
      scroller.scrollTop = Math.max(0, offset - travel)
    }
    const end = ({ timeStamp }: TouchEvent) => {
      finger = undefined
      if (way !== 0) controller.glideTo(restAfter(from, controller.position, trail.speedAt(timeStamp) || way))
    }
    /** Keys, wheels and screen readers scroll without a finger. */
    let lastTop = 0
    const scroll = () => {
      const isForward = scroller.scrollTop > lastTop
      lastTop = scroller.scrollTop
      if (isForward && !finger && controller.position < rests.full) controller.glideTo(rests.full)
    }

    const { signal } = ended
    const element = panel.current!
    element.addEventListener('touchstart', begin, { passive: true, signal })
    element.addEventListener('touchmove', move, { passive: false, signal })
    element.addEventListener('touchend', end, { signal })
    element.addEventListener('touchcancel', end, { signal })
    scroller.addEventListener('scroll', scroll, { passive: true, signal })
    return () => ended.abort()
  }, [panel, content, controller, travel])
}

/** The next rest in the direction in which the finger has gone last; one that stood still, in which it has gone in all. */
function restAfter(from: number, position: number, direction: number): number {
  return direction > 0
    ? (places.find((rest) => rest > from && rest >= position - tolerance) ?? rests.full)
    : (places.findLast((rest) => rest < from && rest <= position + tolerance) ?? rests.folded)
}
