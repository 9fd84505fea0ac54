interface Pull {
  direction?: 'up' | 'down'
  /** Whether what the finger has touched leaves it to the pull. */
  isFree: (touched: Element) => boolean
  onMove: (distance: number, time: number) => void
  onEnd: (event: TouchEvent) => void
}

/** Follows a finger that pulls an element up or down, until the returned function is called. */
export function followPull(element: HTMLElement, { direction = 'down', isFree, onMove, onEnd }: Pull): () => void {
  const sign = direction === 'down' ? 1 : -1
  const ended = new AbortController()
  let start: Touch | undefined
  let isPulling = false

  const begin = ({ touches, target }: TouchEvent) => {
    start = touches.length === 1 && isFree(target as Element) ? touches[0] : undefined
  }
  const move = (event: TouchEvent) => {
    const touch = event.touches[0]
    if (!start || !touch) return
    const distance = sign * (touch.clientY - start.clientY)
    if (!isPulling) {
      isPulling = event.cancelable && distance > Math.abs(touch.clientX - start.clientX)
      // Whatever else the finger does, it does until it is lifted.
      if (!isPulling) return void (start = undefined)
    }
    event.preventDefault()
    onMove(distance, event.timeStamp)
  }
  const end = (event: TouchEvent) => {
    start = undefined
    if (!isPulling) return
    isPulling = false
    onEnd(event)
  }

  const { signal } = ended
  element.addEventListener('touchstart', begin, { passive: true, signal })
  element.addEventListener('touchmove', move, { passive: false, signal })
  element.addEventListener('touchend', end, { signal })
  element.addEventListener('touchcancel', end, { signal })
  return () => ended.abort()
}

/** How far a list gives way that is pulled beyond its start: ever less, and never further than 100. */
export const giveWay = (distance: number) => Math.max(1, 100 * (1 - Math.exp(-distance / 100)))

/** Whether nothing from the touched element up to the list has been scrolled. */
export function isAtStart(touched: Element | null, list: Element): boolean {
  for (let element = touched; element && element !== list.parentElement; element = element.parentElement) {
    if (element.scrollTop > 0) return false
  }
  return true
}
