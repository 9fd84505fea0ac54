import { useState } from 'react'
import { device } from '@/app/core/device/device'
import type { WebView, WebViewOptions } from '@/app/core/device/web_views'
import { FailurePanel } from '../panels/failure_panel'
import { Spinner } from '../spinner/spinner'
import styles from './web_page.module.css'
import { ZuviWebView } from './zuvi_web_view'

interface WebPageProps extends Pick<WebViewOptions, 'title' | 'onNavigation'> {
  url: string
  onLoaded?: (page: WebView) => void
}

/** Opens a page of the web, and says so while it comes and when it can't be loaded. */
export function WebPage({ url, onLoaded, ...options }: WebPageProps) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')
  const open = () => {
    const webView = device.webViews.open(url, {
      ...options,
      onPageFinished: () => {
        setState((state) => (state === 'failed' ? state : 'loaded'))
        onLoaded?.(webView)
      },
      onPageFailed: () => setState('failed'),
    })
    return webView
  }
  const [webView, setWebView] = useState(open)
  const tryAgain = () => {
    setState('loading')
    setWebView(open())
  }
  if (state === 'failed') return <FailurePanel onRetry={tryAgain} />
  return (
    <div className={styles.view}>
      <ZuviWebView controller={webView} />
      {state === 'loading' && (
        <div className={styles.loading}>
          <Spinner size={36} stroke={4} color="var(--brand)" />
        </div>
      )}
    </div>
  )
}
