import { useVirtualizer } from '@tanstack/react-virtual'
import { useRef, type ReactNode, type UIEventHandler } from 'react'
import { NextPageMark } from './next_page_mark'
import styles from './virtual_list.module.css'

interface VirtualListProps<Entry> {
  entries: readonly Entry[]
  buildEntry: (entry: Entry) => ReactNode
  entryHeight: number | ((entry: Entry) => number)
  /** Entries differ in height, which is then only expected and measured when they are drawn. */
  isMeasured?: boolean
  /** Between one entry and the next below it. */
  gap?: number
  /** Beside each other on wide screens. */
  wideColumns?: number
  /** What follows the last entry. */
  children?: ReactNode
  /** Given as long as there are more entries than these. */
  onNextPage?: () => void
  onScroll?: UIEventHandler
}

/** A list that scrolls within the room that it is given and draws only what is in sight, however long it grows. */
export function VirtualList<Entry>({
  entries,
  buildEntry,
  entryHeight,
  isMeasured = false,
  gap = 0,
  wideColumns = 1,
  children,
  onNextPage,
  onScroll,
}: VirtualListProps<Entry>) {
  const scroller = useRef<HTMLDivElement>(null)
  const columns = matchMedia('(min-width: 700px)').matches ? wideColumns : 1
  // oxlint-disable-next-line react/incompatible-library
  const virtualizer = useVirtualizer({
    count: entries.length,
    getScrollElement: () => scroller.current,
    estimateSize: (index) => (typeof entryHeight === 'number' ? entryHeight : entryHeight(entries[index]!)),
    gap,
    lanes: columns,
    overscan: 4,
  })
  return (
    <div ref={scroller} className={styles.scroller} onScroll={onScroll}>
      <div className={styles.content}>
        <ul className={styles.list} style={{ height: virtualizer.getTotalSize() }}>
          {virtualizer.getVirtualItems().map(({ key, index, start, lane }) => (
            <li
              key={key}
              ref={isMeasured ? virtualizer.measureElement : undefined}
              data-index={index}
              aria-setsize={entries.length}
              aria-posinset={index + 1}
              className={styles.entry}
              style={{ top: start, left: `${(lane * 100) / columns}%`, width: `${100 / columns}%` }}
            >
              {buildEntry(entries[index]!)}
            </li>
          ))}
        </ul>
        {children}
        {onNextPage && <NextPageMark entries={entries} onReached={onNextPage} />}
      </div>
    </div>
  )
}
