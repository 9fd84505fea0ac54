import { useEffect, useRef, type RefObject } from 'react'
import { onceLaidOut } from '@/app/utils/touch/once_laid_out'

/** Brings the part of the page that tells a price into sight whenever another takes its place. */
export function useSeenChange(price: object | undefined): RefObject<HTMLElement | null> {
  const part = useRef<HTMLElement>(null)
  const hasPrice = useRef(false)
  useEffect(() => {
    if (!price) return
    const isFirst = !hasPrice.current
    hasPrice.current = true
    if (isFirst || !part.current) return
    return onceLaidOut(part.current, (part) => part.scrollIntoView({ behavior: 'smooth', block: 'nearest' }))
  }, [price])
  return part
}
