import { useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode, type RefObject } from 'react'

interface SnapListOptions {
  count: number
  initialItem: number
  /** How many items are drawn on either side of the present one. */
  reach: number
  /** That of the places where the list can rest, as large as an item. */
  stopClassName: string
  onChange?: (item: number) => void
}

interface SnapList {
  scroller: RefObject<HTMLDivElement | null>
  onScroll: () => void
  /** Go into the scroller before everything else. */
  stops: ReactNode
  item: number
  drawnItems: readonly number[]
  scrollTo: (item: number) => void
}

/**
 * A row or column of equal items that the browser itself scrolls and brings to rest on one of them. However many there
 * are, only those near the present one are drawn.
 */
export function useSnapList({ count, initialItem, reach, stopClassName, onChange }: SnapListOptions): SnapList {
  const scroller = useRef<HTMLDivElement>(null)
  const [item, setItem] = useState(initialItem)
  // One element for them all, which React passes over while the list scrolls.
  const [stops] = useState(() => (
    <>
      {Array.from({ length: count }, (_, stop) => (
        <i key={stop} className={stopClassName} />
      ))}
    </>
  ))

  /** How far the list is scrolled when it rests on an item. */
  const offsetOf = (wanted: number) => {
    const first = scroller.current!.children[0] as HTMLElement
    const stop = scroller.current!.children[wanted] as HTMLElement
    return { left: stop.offsetLeft - first.offsetLeft, top: stop.offsetTop - first.offsetTop }
  }
  const showInitialItem = useEffectEvent(() => scroller.current!.scrollTo(offsetOf(initialItem)))
  useLayoutEffect(() => {
    showInitialItem()
  }, [])

  const onScroll = () => {
    if (count < 2) return
    const { scrollLeft, scrollTop } = scroller.current!
    const { left, top } = offsetOf(1)
    const present = Math.round((scrollLeft + scrollTop) / (left + top))
    if (present === item) return
    setItem(present)
    onChange?.(present)
  }
  const first = Math.max(0, item - reach)
  const last = Math.min(count - 1, item + reach)
  return {
    scroller,
    onScroll,
    stops,
    item,
    drawnItems: Array.from({ length: last - first + 1 }, (_, index) => first + index),
    scrollTo: (wanted) => scroller.current!.scrollTo({ ...offsetOf(wanted), behavior: 'smooth' }),
  }
}
