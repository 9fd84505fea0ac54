import { useEffect, useRef, useState } from 'react'
import type { WebView } from '@/app/core/device/web_views'
import { useIsCovered } from '@/app/core/routes/page'
import { useResumed } from '@/app/utils/hooks/use_resumed'
import { wait } from '@/app/utils/time/wait'
import styles from './zuvi_web_view.module.css'

/** Longer than any page or sheet takes to leave. */
const leavingMs = 300

/** Shows a page of the web, as large as its place. Its owner opens the page and listens to it. */
export function ZuviWebView({ controller }: { controller: WebView }) {
  const place = useRef<HTMLDivElement>(null)
  const [isHidden, setIsHidden] = useState(false)
  useEffect(() => controller.showIn(place.current!), [controller])

  const isCovered = useIsCovered()
  useEffect(() => {
    const timer = setTimeout(() => controller.setCovered(isCovered), isCovered ? 0 : leavingMs)
    return () => clearTimeout(timer)
  }, [controller, isCovered])

  // Phones may bring the page back blank; hidden for a moment, it is drawn anew.
  useResumed(() => {
    setIsHidden(true)
    void wait(300).then(() => setIsHidden(false))
  })
  return <div ref={place} className={styles.view} hidden={isHidden} />
}
