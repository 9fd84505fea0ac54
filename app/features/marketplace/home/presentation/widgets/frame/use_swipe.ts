import { useRef, useState, type DOMAttributes } from 'react'
import { FingerTrail } from '@/app/utils/touch/finger_trail'

/** From where on a touch is no tap any more, in px. */
const slop = 8
/** From this speed on (px/ms) the finger's direction alone decides. */
const flingSpeed = 0.1

interface Swipe {
  /** The finger is so many px beside the place where it came down. */
  onDrag: (offset: number) => void
  /** It has let go, to see the next page (1), the one before (-1), or the same again. */
  onTurn: (by: -1 | 0 | 1) => void
}

/** Lets a finger drag pages sideways. What it drags needs `touch-action: pan-y`, so that the page still scrolls. */
export function useSwipe({ onDrag, onTurn }: Swipe) {
  const [isHeld, setIsHeld] = useState(false)
  const startX = useRef(0)
  const trail = useRef(new FingerTrail())
  const isDragging = useRef(false)

  const release: DOMAttributes<Element>['onPointerUp'] = ({ type, timeStamp, currentTarget }) => {
    setIsHeld(false)
    if (!isHeld || !isDragging.current) return
    const { distance } = trail.current
    const speed = trail.current.speedAt(timeStamp)
    const isFar = Math.abs(distance) > currentTarget.clientWidth / 2
    const isTurned = Math.abs(speed) > flingSpeed ? speed * distance > 0 : isFar
    onTurn(type === 'pointercancel' || !isTurned ? 0 : distance < 0 ? 1 : -1)
  }
  const handlers: DOMAttributes<Element> = {
    onPointerDown: ({ clientX }) => {
      startX.current = clientX
      trail.current = new FingerTrail()
      isDragging.current = false
      setIsHeld(true)
    },
    onPointerMove: ({ clientX, timeStamp }) => {
      if (!isHeld) return
      const offset = clientX - startX.current
      trail.current.add(offset, timeStamp)
      isDragging.current ||= Math.abs(offset) > slop
      if (isDragging.current) onDrag(offset)
    },
    onPointerUp: release,
    onPointerCancel: release,
    // The click that ends a drag is none; the keyboard's has no detail.
    onClickCapture: (event) => {
      if (isDragging.current && event.detail > 0) event.stopPropagation()
    },
  }
  return { isHeld, handlers }
}
