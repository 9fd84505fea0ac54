import { use, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import { wait } from '@/app/utils/time/wait'
import { followPull, giveWay, isAtStart } from '@/app/utils/touch/follow_pull'
import { Spinner } from '../spinner/spinner'
import { PanelContext } from '../we_slide/we_slide_position_controller'
import styles from './home_custom_pull_to_refresh.module.css'

/** Where a list waits while it refreshes, in px below its place. */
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
    let distance = 0
    let isRefreshing = false
    let isGone = false

    const move = (to: number, isHeld: boolean) => {
      if (distance === 0) panel?.moveTo(0)
      distance = to
      setIsPulled(to > 0)
      content.style.transition = isHeld ? 'none' : ''
      content.style.transform = to ? `translateY(${to}px)` : ''
    }
    const letGo = async () => {
      if (distance < triggerDistance(innerWidth, innerHeight)) return move(0, false)
      isRefreshing = true
      move(waitingPlace, false)
      await wait(500)
      isRefreshing = false
      if (isGone) return
      refresh()
      move(0, false)
    }
    const stop = followPull(content, {
      isFree: (touched) => !isRefreshing && isAtStart(touched, content),
      onMove: (pulled) => move(giveWay(pulled), true),
      onEnd: () => void letGo(),
    })
    return () => {
      isGone = true
      stop()
    }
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

/** How far a list must be pulled on a screen of this size. */
function triggerDistance(width: number, height: number): number {
  if (width > 500) return 80
  if (width > 400) return height > 900 ? 70 : height > 850 ? 60 : 50
  if (width < 400) return height > 700 ? 40 : height > 600 ? 30 : 20
  return 20
}
