import { useEffect, useState } from 'react'
import { device } from '@/app/core/device/device'
import styles from './zuvi_web_view.module.css'

interface ZuviWebViewProps {
  url: string
  title: string
}

/** A web page inside the app. It can't lead the app itself anywhere. */
export function ZuviWebView({ url, title }: ZuviWebViewProps) {
  const [isHidden, setIsHidden] = useState(false)
  // Phones draw it anew only when it comes back into sight.
  useEffect(
    () =>
      device.lifecycle.listen((state) => {
        if (state === 'resumed') setIsHidden(true)
      }),
    [],
  )
  useEffect(() => {
    if (!isHidden) return
    const timer = setTimeout(() => setIsHidden(false), 300)
    return () => clearTimeout(timer)
  }, [isHidden])
  return (
    <iframe
      className={styles.view}
      src={url}
      title={title}
      data-hidden={isHidden}
      sandbox="allow-scripts allow-same-origin allow-forms allow-popups"
    />
  )
}
