import { useId } from 'react'
import { useSnapList } from './use_snap_list'
import styles from './wheel.module.css'

interface WheelProps {
  label: string
  count: number
  initialItem: number
  textOf: (item: number) => string
  onChange: (item: number) => void
  isFlat?: boolean
}

/** A wheel of texts, three of them in sight; the one in the middle is chosen. */
export function Wheel({ label, count, initialItem, textOf, onChange, isFlat = false }: WheelProps) {
  const id = useId()
  const { scroller, onScroll, stops, item, drawnItems, scrollTo } = useSnapList({
    count,
    initialItem,
    // A fast finger gets ahead of the drawing by some rows.
    reach: 8,
    stopClassName: styles.stop!,
    onChange,
  })
  return (
    <div
      ref={scroller}
      className={styles.wheel}
      role="listbox"
      aria-label={label}
      aria-activedescendant={`${id}${item}`}
      data-is-flat={isFlat}
      tabIndex={0}
      onScroll={onScroll}
    >
      {stops}
      {drawnItems.map((row) => (
        <div
          key={row}
          id={`${id}${row}`}
          className={styles.row}
          role="option"
          aria-selected={row === item}
          aria-posinset={row + 1}
          aria-setsize={count}
          style={{ top: 40 * (row + 1) }}
          onClick={() => scrollTo(row)}
        >
          {textOf(row)}
        </div>
      ))}
    </div>
  )
}
