import { useEffect, useRef, useState } from 'react'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { sayAloud } from '@/app/utils/phone/say_aloud'
import { wait } from '@/app/utils/time/wait'
import { tourPages } from '../widgets/tour_pages'
import styles from './first_time_page.module.css'

/** Shows new customers what the app does. */
export default function FirstTimePage() {
  const page = usePage()
  const view = useRef<HTMLDivElement>(null)
  const [current, setCurrent] = useState(0)
  const [isLeaving, setIsLeaving] = useState(false)

  useEffect(() => {
    const pages = Array.from(view.current!.children)
    const observer = new IntersectionObserver(
      (entries) => {
        const inSight = entries.find(({ isIntersecting }) => isIntersecting)
        if (inSight) setCurrent(pages.indexOf(inSight.target))
      },
      { root: view.current, threshold: 0.6 },
    )
    for (const page of pages) observer.observe(page)
    return () => observer.disconnect()
  }, [])

  const turnTo = (page: HTMLElement) => {
    page.scrollIntoView({ behavior: 'smooth' })
    sayAloud(page.innerText)
  }
  const leave = async () => {
    if (isLeaving) return
    setIsLeaving(true)
    await wait(750)
    page.replace('/home')
  }
  return (
    <main className={styles.tour}>
      <div ref={view} className={styles.view} tabIndex={-1}>
        {tourPages.map((page, index) => (
          <section key={index} className={styles.page} inert={index !== current}>
            {page}
          </section>
        ))}
      </div>
      <div className={styles.dots}>
        {tourPages.map((_, index) => (
          <button
            key={index}
            className={styles.dot}
            aria-label={translate('tour_page', { page: index + 1, pages: tourPages.length })}
            aria-current={index === current && 'step'}
            onClick={() => turnTo(view.current!.children[index] as HTMLElement)}
          />
        ))}
      </div>
      <button className={styles.skip} onClick={() => void leave()}>
        {isLeaving ? <Spinner size={22} /> : translate('tour_page_skip')}
      </button>
    </main>
  )
}
