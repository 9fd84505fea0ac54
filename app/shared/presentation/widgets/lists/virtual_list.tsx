import { useRef, type ReactNode, type UIEventHandler } from 'react'
import { NearEntries, type NearEntriesProps } from './near_entries'
import { NextPageMark } from './next_page_mark'
import styles from './virtual_list.module.css'

interface VirtualListProps<Entry> extends Omit<NearEntriesProps<Entry>, 'columns' | 'scroller' | 'isFirst'> {
  /** Beside each other on wide screens. */
  wideColumns?: 1 | 2
  /** What follows the last entry. */
  children?: ReactNode
  /** Given as long as there are more entries than these. */
  onNextPage?: () => void
  onScroll?: UIEventHandler
}

/** A list that scrolls within the room that it is given and draws only what is in sight, however long it grows. */
export function VirtualList<Entry>({
  entries,
  wideColumns = 1,
  children,
  onNextPage,
  onScroll,
  ...entry
}: VirtualListProps<Entry>) {
  const scroller = useRef<HTMLDivElement>(null)
  return (
    <div ref={scroller} className={styles.scroller} onScroll={onScroll}>
      <div className={styles.content}>
        <NearEntries
          isFirst
          entries={entries}
          columns={matchMedia('(min-width: 700px)').matches ? wideColumns : 1}
          scroller={scroller}
          {...entry}
        />
        {children}
        {onNextPage && <NextPageMark entries={entries} onReached={onNextPage} />}
      </div>
    </div>
  )
}
