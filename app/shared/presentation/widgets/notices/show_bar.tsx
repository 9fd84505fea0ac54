import { useEffect, useRef, type ReactNode } from 'react'
import type { Close } from '@/app/core/routes/page_stack'
import { usePullAway } from '@/app/core/routes/pull_away'
import { ZuviRouter } from '@/app/core/routes/router'
import { useIsRead } from '@/app/core/routes/use_is_settled'
import styles from './show_bar.module.css'

interface BarOptions {
  position?: 'top' | 'bottom'
  backgroundColor: string
  /** How long it stays, in ms. */
  duration?: number
  /** Whether a finger can push it off the screen. */
  isDismissible?: boolean
  /** Also takes the bar away. */
  onTap?: () => void
  margin?: number | string
  padding?: number | string
}

/** Shows a bar over whatever is open, without standing in its way, until it has gone. */
export function showBar(content: (close: Close) => ReactNode, options: BarOptions): Promise<void> {
  const bar = (close: Close) => (
    <Bar {...options} close={close}>
      {content(close)}
    </Bar>
  )
  return ZuviRouter.router.show(bar, { kind: 'bar' })
}

function Bar({
  position = 'top',
  backgroundColor,
  duration = 3000,
  isDismissible = false,
  onTap,
  margin,
  padding,
  close,
  children,
}: BarOptions & { close: Close; children: ReactNode }) {
  const bar = useRef<HTMLDivElement>(null)
  usePullAway({
    element: bar,
    direction: position === 'top' ? 'up' : 'down',
    isEnabled: isDismissible,
    onAway: close,
  })
  useEffect(() => {
    const timer = setTimeout(close, duration)
    return () => clearTimeout(timer)
  }, [close, duration])

  // A tap that it has come before goes on to what was there.
  const isRead = useIsRead(children)
  const pointerEvents = isRead ? undefined : 'none'

  const Content = onTap ? 'button' : 'div'
  const tap = () => {
    close()
    onTap?.()
  }
  return (
    <div ref={bar} role="alert" className={styles[position]}>
      <Content
        className={styles.bar}
        style={{ backgroundColor, margin, padding, pointerEvents }}
        onClick={onTap && tap}
      >
        {children}
      </Content>
    </div>
  )
}
