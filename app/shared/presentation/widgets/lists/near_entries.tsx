import { startTransition, useEffect, useRef, useState, type ReactNode, type RefObject } from 'react'
import styles from './near_entries.module.css'

/** Entries that are drawn together. */
const batch = 6

export interface NearEntriesProps<Entry> {
  entries: readonly Entry[]
  buildEntry: (entry: Entry) => ReactNode
  entryHeight: number | ((entry: Entry) => number)
  /** The height is a guess until the entry has been drawn. */
  isMeasured?: boolean
  /** Below every entry. */
  gap?: number
  /** Beside each other. */
  columns?: 1 | 2
  scroller: RefObject<HTMLElement | null>
  /** The first entries are in sight from the start. */
  isFirst?: boolean
}

/** Entries that take their whole room at once and are drawn only near what is in sight, however many there are. */
export function NearEntries<Entry>({ entries, isFirst = false, ...props }: NearEntriesProps<Entry>) {
  if (entries.length === 0) return null
  return (
    <div role="list">
      {Array.from({ length: Math.ceil(entries.length / batch) }, (_, index) => (
        <Batch
          key={index}
          entries={entries.slice(index * batch, (index + 1) * batch)}
          before={index * batch}
          total={entries.length}
          isFirst={isFirst && index < 2}
          {...props}
        />
      ))}
    </div>
  )
}

interface BatchProps<Entry> extends NearEntriesProps<Entry> {
  before: number
  total: number
}

function Batch<Entry>({
  entries,
  buildEntry,
  entryHeight,
  isMeasured = false,
  gap = 0,
  columns = 1,
  scroller,
  isFirst = false,
  before,
  total,
}: BatchProps<Entry>) {
  const place = useRef<HTMLDivElement>(null)
  const [isNear, setIsNear] = useState(isFirst)
  const [measured, setMeasured] = useState<number>()
  useEffect(() => {
    const observer = new IntersectionObserver(
      (changes) => {
        const { isIntersecting, boundingClientRect } = changes.at(-1)!
        const { top, bottom, height } = boundingClientRect
        // Another page covers the list, which comes back as it was.
        if (height === 0) return
        // What is only near gives way to whatever the customer is doing.
        if (isIntersecting && bottom > 0 && top < innerHeight) return setIsNear(true)
        startTransition(() => {
          if (isMeasured && !isIntersecting) setMeasured(height)
          setIsNear(isIntersecting)
        })
      },
      { root: scroller.current, rootMargin: '60% 0px' },
    )
    observer.observe(place.current!)
    return () => observer.disconnect()
  }, [scroller, isMeasured])

  const heightOf = (entry: Entry) => gap + (typeof entryHeight === 'number' ? entryHeight : entryHeight(entry))
  const expected = entries.reduce((sum, entry) => sum + heightOf(entry), 0)
  const rows = Math.ceil(entries.length / columns) / entries.length
  return (
    <div
      ref={place}
      role="presentation"
      className={columns > 1 ? styles.columns : undefined}
      style={{ height: isNear && isMeasured ? 'auto' : (measured ?? expected * rows) }}
    >
      {isNear &&
        entries.map((entry, index) => (
          <div
            key={index}
            role="listitem"
            aria-setsize={total}
            aria-posinset={before + index + 1}
            style={{ height: isMeasured ? 'auto' : heightOf(entry), paddingBottom: gap }}
          >
            {buildEntry(entry)}
          </div>
        ))}
    </div>
  )
}
