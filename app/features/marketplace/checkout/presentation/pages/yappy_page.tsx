import { useState } from 'react'
import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { device } from '@/app/core/device/device'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { usePage } from '@/app/core/routes/page'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { ZuviWebView } from '@/app/shared/presentation/widgets/web_view/zuvi_web_view'
import { utilGetYappySettingMsg } from '@/app/utils/calls/util_settings_messages'
import { followYappyPayment } from '../../utils/follow_yappy_payment'
import styles from './yappy_page.module.css'

interface YappyPageProps {
  /** That of the order to pay. */
  id: string
  url: string
  cancelUrl: string
  successUrl: string
}

/** Yappy's own page, on which an order is paid. Only that leads on. */
export default function YappyPage({ url, ...payment }: YappyPageProps) {
  useScreenName('zuvi_page_yappy')
  const { close } = usePage()
  const [hasFailed, setHasFailed] = useState(false)
  const open = () =>
    device.webViews.open(url, {
      title: 'Yappy',
      onNavigation: (address) => followYappyPayment(address, payment),
      onPageFailed: () => setHasFailed(true),
    })
  const [webView, setWebView] = useState(open)
  // The order may be paid all the same, so it stays in progress.
  useBackGuard(() => {
    if (hasFailed) close()
  })

  const tryAgain = () => {
    setHasFailed(false)
    setWebView(open())
  }
  return (
    <main className={styles.page}>
      {hasFailed ? (
        <div className={styles.failed}>
          <YappyFailed onRefresh={tryAgain} onBack={close} />
        </div>
      ) : (
        <ZuviWebView controller={webView} />
      )}
    </main>
  )
}

function YappyFailed({ onRefresh, onBack }: { onRefresh: () => void; onBack: () => void }) {
  const { yappySettings } = useCubitState(GlobalSettingsCubit)
  const waysOut = (
    <>
      <button className="way_out" onClick={onRefresh}>
        {translate('refresh')}
      </button>
      <button className={`way_out ${styles.back}`} onClick={onBack}>
        {utilGetYappySettingMsg('yappy_back_button', yappySettings)}
      </button>
    </>
  )
  return <MessagePanel isFailure message={translate('yappy_page_failed')} wayOut={waysOut} />
}
