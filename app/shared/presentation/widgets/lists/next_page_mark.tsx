import { useEffect, useEffectEvent, useRef } from 'react'
import styles from './next_page_mark.module.css'

interface NextPageMarkProps {
  /** What the list holds so far. With every change the mark looks anew whether it is in sight. */
  entries: readonly unknown[]
  onReached: () => void
}

/** Lies under the last tenth of a list, which it stands in, and tells when a customer has scrolled there. */
export function NextPageMark({ entries, onReached }: NextPageMarkProps) {
  const mark = useRef<HTMLSpanElement>(null)
  const reach = useEffectEvent(onReached)
  useEffect(() => {
    const observer = new IntersectionObserver((changes) => {
      if (changes.at(-1)!.isIntersecting) reach()
    })
    observer.observe(mark.current!)
    return () => observer.disconnect()
  }, [entries])
  return <span ref={mark} className={styles.mark} />
}
