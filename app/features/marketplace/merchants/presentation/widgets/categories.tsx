import { useEffect, useRef } from 'react'
import { takeNoHastyTaps } from '@/app/utils/touch/take_no_hasty_taps'
import type { MerchantPairCategoryItems } from '../../data/models/merchant_pair_category_items'
import styles from './categories.module.css'

interface CategoriesProps {
  categories: readonly MerchantPairCategoryItems[]
  selected: number
  onTap: (index: number) => void
}

/** One tab for each category. The row keeps the selected one in sight. */
export function Categories({ categories, selected, onTap }: CategoriesProps) {
  const row = useRef<HTMLDivElement>(null)
  const shown = useRef(0)
  useEffect(() => {
    if (selected === shown.current) return
    shown.current = selected
    const { children, scrollLeft, scrollWidth, clientWidth } = row.current!
    const leftOf = (index: number) => (children[index] as HTMLElement).offsetLeft
    const left = selected && leftOf(selected) - leftOf(1)
    row.current!.scrollTo({ left })
    // At its end, it stays where it is.
    const distance = Math.min(left, scrollWidth - clientWidth) - scrollLeft
    if (Math.abs(distance) > 1) takeNoHastyTaps(row.current!, { scroller: row.current! })
  }, [selected])
  return (
    <div className={styles.row}>
      <div ref={row} className={styles.tabs} role="tablist">
        {categories.map(({ categoryId, name }, index) => (
          <button
            key={categoryId}
            className={styles.tab}
            role="tab"
            aria-selected={index === selected}
            onClick={() => onTap(index)}
          >
            {name}
          </button>
        ))}
      </div>
    </div>
  )
}
