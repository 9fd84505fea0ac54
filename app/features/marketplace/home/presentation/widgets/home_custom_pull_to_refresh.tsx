import { use, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { wait } from '@/app/utils/wait'
import styles from './home_custom_pull_to_refresh.module.css'
import { PanelContext } from './merchant_body'

/** How far a list can be pulled, and where it waits while it refreshes. */
const furthest = 100
const waitingPlace = 60

interface HomeCustomPullToRefreshProps {
  color: string
  onRefresh: () => void
  /** What scrolls in it. */
  children: ReactNode
}

/** Lets a finger pull a list down beyond its start, which loads it anew. */
export function HomeCustomPullToRefresh({ color, onRefresh, children }: HomeCustomPullToRefreshProps) {
  const box = useRef<HTMLDivElement>(null)
  const [isPulled, setIsPulled] = useState(false)
  const panel = use(PanelContext)
  const refresh = useEffectEvent(onRefresh)

  useEffect(() => {
    const content = box.current!
    const ended = new AbortController()
    const { signal } = ended
    let start: Touch | undefined
    let distance = 0
    let isRefreshing = false

    const move = (to: number, isHeld: boolean) => {
      if (distance === 0) panel?.moveTo(0)
      distance = to
      setIsPulled(to > 0)
      content.style.transition = isHeld ? 'none' : ''
      content.style.transform = to ? `translateY(${to}px)` : ''
    }
    const onStart = ({ touches, target }: TouchEvent) => {
      start = touches.length === 1 && !isRefreshing && isAtStart(target as Element, content) ? touches[0] : undefined
    }
    const onMove = (event: TouchEvent) => {
      const touch = event.touches[0]
      if (!start || !touch) return
      const pulled = touch.clientY - start.clientY
      if (distance === 0) {
        const isPull = event.cancelable && pulled > Math.abs(touch.clientX - start.clientX)
        // Whatever else the finger does, it does until it is lifted.
        if (!isPull) return void (start = undefined)
      }
      event.preventDefault()
      move(Math.max(1, furthest * (1 - Math.exp(-pulled / furthest))), true)
    }
    const onEnd = async () => {
      start = undefined
      if (distance === 0 || isRefreshing) return
      if (distance < triggerDistance(innerWidth, innerHeight)) return move(0, false)
      isRefreshing = true
      move(waitingPlace, false)
      await wait(500)
      isRefreshing = false
      if (signal.aborted) return
      refresh()
      move(0, false)
    }
    content.addEventListener('touchstart', onStart, { passive: true, signal })
    content.addEventListener('touchmove', onMove, { passive: false, signal })
    content.addEventListener('touchend', () => void onEnd(), { signal })
    content.addEventListener('touchcancel', () => void onEnd(), { signal })
    return () => ended.abort()
  }, [panel])

  return (
    <div className={styles.place}>
      {isPulled && (
        <div className={styles.spinner}>
          <Spinner size={30} stroke={3} color={color} />
        </div>
      )}
      <div ref={box} className={styles.content}>
        {children}
      </div>
    </div>
  )
}

function isAtStart(touched: Element, content: Element): boolean {
  for (let element: Element | null = touched; element && element !== content; element = element.parentElement) {
    if (element.scrollTop > 0) return false
  }
  return true
}

/** How far a list must be pulled on a screen of this size. */
export function triggerDistance(width: number, height: number): number {
  if (width > 500) return 80
  if (width > 400) return height > 900 ? 70 : height > 850 ? 60 : 50
  if (width < 400) return height > 700 ? 40 : height > 600 ? 30 : 20
  return 20
}
