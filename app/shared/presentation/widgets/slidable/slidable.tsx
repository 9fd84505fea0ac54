import { createContext, use, useEffect, useRef, useState, type ReactNode } from 'react'
import styles from './slidable.module.css'

interface SlidableControls {
  readonly isOpen: boolean
  readonly setOpen: (isOpen: boolean) => void
}

const SlidableContext = createContext<SlidableControls>({ isOpen: false, setOpen: () => {} })

/** The row around a view, to open and close it. */
export const useSlidable = () => use(SlidableContext)

interface SlidableProps {
  /** The row is a card with round corners. */
  isRounded?: boolean
  /** What can be done with the row. */
  actions: ReactNode
  children: ReactNode
}

/** A row that slides aside and shows what lies behind it. It closes when the list around it scrolls. */
export function Slidable({ isRounded = false, actions, children }: SlidableProps) {
  const row = useRef<HTMLDivElement>(null)
  const [isOpen, setIsOpen] = useState(false)
  const setOpen = (isOpen: boolean) => {
    row.current?.scrollTo({ left: isOpen ? row.current.scrollWidth : 0, behavior: 'smooth' })
    setIsOpen(isOpen)
  }
  useEffect(() => {
    if (!isOpen) return
    const close = ({ target }: Event) => {
      const isAround = target !== row.current && (target as Node).contains(row.current)
      if (isAround) row.current?.scrollTo({ left: 0, behavior: 'smooth' })
    }
    document.addEventListener('scroll', close, { capture: true, passive: true })
    return () => document.removeEventListener('scroll', close, { capture: true })
  }, [isOpen])

  return (
    <SlidableContext value={{ isOpen, setOpen }}>
      <div className={styles.slidable} data-is-rounded={isRounded}>
        <div
          ref={row}
          className={styles.row}
          onScrollEnd={({ currentTarget }) => setIsOpen(currentTarget.scrollLeft > currentTarget.clientWidth * 0.19)}
        >
          <div className={styles.face}>{children}</div>
        </div>
        <div className={styles.actions} inert={!isOpen}>
          {actions}
        </div>
      </div>
    </SlidableContext>
  )
}
