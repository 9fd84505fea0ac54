import { useEffect, useRef, type RefObject } from 'react'

/** Brings the part of the page that tells a price into sight whenever another takes its place. */
export function useSeenChange(price: object | undefined): RefObject<HTMLElement | null> {
  const part = useRef<HTMLElement>(null)
  const hasPrice = useRef(false)
  useEffect(() => {
    if (!price) return
    if (hasPrice.current) part.current?.scrollIntoView({ behavior: 'smooth', block: 'nearest' })
    hasPrice.current = true
  }, [price])
  return part
}
