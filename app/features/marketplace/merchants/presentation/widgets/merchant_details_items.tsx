import { startTransition, useEffect, useRef, useState, type RefObject } from 'react'
import type { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'
import { MerchantDetailsItemCard } from './merchant_details_item_card'
import styles from './merchant_details_items.module.css'

/** Rows that are drawn together. */
const batch = 5

interface MerchantDetailsItemsProps {
  items: readonly MerchantItemModel[]
  scroller: RefObject<HTMLElement | null>
  /** The first rows are in sight from the start. */
  isFirst?: boolean
}

/** Rows that take their whole room at once, and are drawn when a customer comes near. */
export function MerchantDetailsItems({ items, scroller, isFirst = false }: MerchantDetailsItemsProps) {
  return Array.from({ length: Math.ceil(items.length / batch) }, (_, index) => (
    <Batch
      key={index}
      items={items.slice(index * batch, (index + 1) * batch)}
      scroller={scroller}
      isFirst={isFirst && index === 0}
    />
  ))
}

function Batch({ items, scroller, isFirst = false }: MerchantDetailsItemsProps) {
  const place = useRef<HTMLDivElement>(null)
  const [isNear, setIsNear] = useState(isFirst)
  useEffect(() => {
    if (isNear) return
    const observer = new IntersectionObserver(
      (entries) => {
        const near = entries.find((entry) => entry.isIntersecting)
        if (!near) return
        const { top, bottom } = near.boundingClientRect
        const isInSight = bottom > 0 && top < innerHeight
        // What is only near gives way to whatever the customer is doing.
        if (isInSight) setIsNear(true)
        else startTransition(() => setIsNear(true))
      },
      { root: scroller.current, rootMargin: '60% 0px' },
    )
    observer.observe(place.current!)
    return () => observer.disconnect()
  }, [isNear, scroller])
  return (
    <div ref={place} className={styles.items} style={{ height: `calc(${items.length} * var(--item-row))` }}>
      {isNear && items.map((item) => <MerchantDetailsItemCard key={item.id} item={item} />)}
    </div>
  )
}
