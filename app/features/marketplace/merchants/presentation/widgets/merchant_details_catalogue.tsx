import {
  Fragment,
  memo,
  useDeferredValue,
  useEffect,
  useRef,
  useState,
  type CSSProperties,
  type RefObject,
} from 'react'
import { takeNoHastyTaps } from '@/app/utils/touch/take_no_hasty_taps'
import type { MerchantPairCategoryItems } from '../../data/models/merchant_pair_category_items'
import { Categories } from './categories'
import styles from './merchant_details_catalogue.module.css'
import { MerchantDetailsItems } from './merchant_details_items'

interface MerchantDetailsCatalogueProps {
  categories: readonly MerchantPairCategoryItems[]
  scroller: RefObject<HTMLElement | null>
}

/** Everything that a merchant sells, under tabs that follow the scrolling. */
export function MerchantDetailsCatalogue({ categories, scroller }: MerchantDetailsCatalogueProps) {
  const sections = useRef<HTMLDivElement>(null)
  const [inSight, setInSight] = useState(0)
  /** The way there is still under way. */
  const [tapped, setTapped] = useState<number>()
  const selected = tapped ?? inSight
  // What lies below the first screen comes a moment later, so that the page opens at once.
  const drawn = useDeferredValue(categories, categories.slice(0, 2))

  useEffect(() => {
    const all = Array.from(sections.current!.children)
    const below = new Set<Element>()
    const edge = parseFloat(getComputedStyle(all[0]!).scrollMarginTop)
    const observer = new IntersectionObserver(
      (changes) => {
        for (const { target, isIntersecting } of changes) below[isIntersecting ? 'add' : 'delete'](target)
        const first = all.findIndex((section) => below.has(section))
        if (first < 0) return
        setInSight(first)
        setTapped((tapped) => (tapped === first ? undefined : tapped))
      },
      { root: scroller.current, rootMargin: `-${edge + 1}px 0px 0px` },
    )
    for (const section of all) observer.observe(section)
    return () => observer.disconnect()
  }, [scroller, drawn])

  const scrollToCategory = (index: number) => {
    const section = sections.current!.children[index]
    if (!section) return
    if (index !== selected) {
      setTapped(index)
      // Nobody wants to watch hundreds of items fly by.
      const { clientHeight } = scroller.current!
      const distance = section.getBoundingClientRect().top
      if (Math.abs(distance) > 2 * clientHeight) {
        scroller.current!.scrollBy({ top: distance - Math.sign(distance) * clientHeight, behavior: 'instant' })
      }
      section.scrollIntoView()
      takeNoHastyTaps(sections.current!)
    }
    // Who can't see it would look for it among all that lies between.
    section.querySelector('h2')?.focus({ preventScroll: true })
  }
  useEffect(() => {
    const ended = new AbortController()
    const takeOver = () => setTapped(undefined)
    // A finger that only taps leaves the way to what was tapped.
    for (const type of ['touchmove', 'wheel']) {
      scroller.current!.addEventListener(type, takeOver, { passive: true, signal: ended.signal })
    }
    return () => ended.abort()
  }, [scroller])

  return (
    <>
      <Categories categories={categories} selected={selected} onTap={scrollToCategory} />
      <div ref={sections} className={styles.catalogue} style={{ '--end': endOf(categories) } as CSSProperties}>
        {drawn.map((category, index) => (
          <Category
            key={category.categoryId}
            category={category}
            isFirst={index === 0}
            isSelected={index === selected}
            scroller={scroller}
          />
        ))}
      </div>
    </>
  )
}

/** The room below the last item. */
function endOf(categories: readonly MerchantPairCategoryItems[]): string {
  const sections = categories.flatMap((category) => [category, ...category.subcategories])
  const count = sections.reduce((sum, { products }) => sum + products.length, 0)
  if (count < 1 || count > 5) return '200px'
  return count < 3 ? '50vh' : '35vh'
}

interface CategoryProps {
  category: MerchantPairCategoryItems
  isFirst: boolean
  isSelected: boolean
  scroller: RefObject<HTMLElement | null>
}

const Category = memo(({ category, isFirst, isSelected, scroller }: CategoryProps) => (
  <section className={styles.category}>
    <h2 className={styles.name} data-selected={isSelected} tabIndex={-1}>
      {category.name}
    </h2>
    <MerchantDetailsItems items={category.products} scroller={scroller} isFirst={isFirst} />
    {category.subcategories.map(({ id, name, products }) => (
      <Fragment key={id}>
        <h3 className={styles.subcategory}>{name}</h3>
        <MerchantDetailsItems items={products} scroller={scroller} />
      </Fragment>
    ))}
  </section>
))
Category.displayName = 'Category'
