import { useState } from 'react'
import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { device } from '@/app/core/device/device'
import { SharedShareWidget } from '@/app/features/deeplinks/presentation/widgets/shared_share_widget'
import { ZuviWebView } from '@/app/shared/presentation/widgets/web_view/zuvi_web_view'
import styles from '../kit.module.css'

const share = {
  url: 'https://zuvi.example/merchant/detail/7',
  buildMessage: (shortUrl: string) => `¡Hola! Aquí te comparto el comercio Nonna Lía en ZUVI ${shortUrl}`,
}

export default function WebAndSharing() {
  const [asked, setAsked] = useState('')
  const [webView] = useState(() =>
    device.webViews.open(AppEndpoints.termsPage, { title: 'Términos', onNavigation: setAsked }),
  )
  return (
    <div className={styles.column}>
      <div className={styles.row}>
        <SharedShareWidget {...share} color="#0066cc" size={30} />
        <SharedShareWidget {...share} color="#00c2ff" size={35} />
      </div>
      <div style={{ height: 400 }}>
        <ZuviWebView controller={webView} />
      </div>
      <output>{asked}</output>
    </div>
  )
}
