import { useEffect, useEffectEvent, useState } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { device } from '@/app/core/device/device'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { usePage } from '@/app/core/routes/page'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { isOrderCancelled } from '@/app/features/order/enums/enum_order_status'
import { OrderCubit } from '@/app/features/order/presentation/cubit/order_cubit'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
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

/** How long Yappy's page may take to lead on by itself once the order is cancelled. */
const patienceMs = 3000

/** Yappy's own page, on which an order is paid. Only that leads on, unless there is nothing left to pay. */
export default function YappyPage(props: YappyPageProps) {
  const { apisVersion: apiVersion } = useCubit(CartCubit)
  return (
    <CubitProvider type={OrderCubit} start={(cubit) => cubit.initialize({ orderId: props.id, apiVersion })}>
      <YappyPayment {...props} />
    </CubitProvider>
  )
}

function YappyPayment({ url, ...payment }: YappyPageProps) {
  useScreenName('zuvi_page_yappy')
  const { close } = usePage()
  const { yappySettings } = useCubitState(GlobalSettingsCubit)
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

  const isCancelled = useCubitState(OrderCubit, ({ order }) => !!order && isOrderCancelled(order.orderStatus))
  const giveUp = useEffectEvent(() => {
    close()
    const body = utilGetYappySettingMsg('cancelled_order_warning', yappySettings)
    utilOrderErrorMessage({ title: translate('order_cancelled'), body })
  })
  useEffect(() => {
    if (!isCancelled) return
    const timer = setTimeout(giveUp, patienceMs)
    return () => clearTimeout(timer)
  }, [isCancelled])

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
