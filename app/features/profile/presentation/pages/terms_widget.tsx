import { useState } from 'react'
import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { device } from '@/app/core/device/device'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { ZuviWebView } from '@/app/shared/presentation/widgets/web_view/zuvi_web_view'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './terms_widget.module.css'

/** The terms of use, as the service publishes them. */
export default function TermsWidget() {
  const title = translate('terms_and_conditions')
  const [webView] = useState(() => device.webViews.open(AppEndpoints.termsPage, { title }))
  return (
    <main className={styles.page}>
      <header className={styles.header}>
        <h1>{title}</h1>
        <button className="touch" aria-label={translate('close')} onClick={() => ZuviRouter.popOnly()}>
          <Icon icon={AppIcons.close} size={28} />
        </button>
      </header>
      <ZuviWebView controller={webView} />
    </main>
  )
}
