import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { usePage, type Page } from '@/app/core/routes/page'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { utilShowCustomNotification } from '@/app/shared/presentation/widgets/notices/util_show_custom_notification'
import { WebPage } from '@/app/shared/presentation/widgets/web_view/web_page'
import { utilOpenWhatsappChat } from '@/app/utils/support/util_open_whatsapp_chat'
import { getMessageHelpPriceSmart } from '@/app/utils/support/util_whatsapp_messages'
import { wait } from '@/app/utils/time/wait'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './webview_price_smart_page.module.css'

export interface ClubPage {
  readonly url: string
  /** What customers ask for help with, such as "renovar". */
  readonly actionText: string
  /** Where a payment ends, given up or done. */
  readonly cancelUrl?: string
  readonly successUrl?: string
  readonly onPaid?: () => unknown
}

/** The club's bar that offers its own app. */
const hideAdvertisement = "document.getElementById('mobile-ad')?.style.setProperty('display', 'none')"

/** A page of the club, on which customers buy, renew or manage their membership. */
export default function WebviewPriceSmartPage({ url, actionText, ...payment }: ClubPage) {
  const page = usePage()
  const askForHelp = () => void utilOpenWhatsappChat(getMessageHelpPriceSmart(actionText))
  return (
    <main className={styles.page}>
      <header className={styles.header}>
        <button className="touch" aria-label={translate('close')} onClick={() => page.close()}>
          <Icon icon={AppIcons.close} size={28} color="var(--night)" />
        </button>
        <h1>PriceSmart</h1>
        <button className={styles.help} onClick={askForHelp}>
          <Icon icon={AppIcons.help} size={26} color="#49687a" />
          {translate('help')}
        </button>
      </header>
      <WebPage
        url={url}
        title="PriceSmart"
        onNavigation={(address) => followPayment(page, address, payment)}
        onLoaded={(webView) => webView.runScript(hideAdvertisement)}
      />
    </main>
  )
}

function followPayment(
  page: Page,
  address: string,
  { cancelUrl, successUrl, onPaid }: Omit<ClubPage, 'url' | 'actionText'>,
): void {
  const isAt = (end: string | undefined) => Boolean(end) && new URL(end!, location.href).href === address
  if (!isAt(cancelUrl) && !isAt(successUrl)) return
  const isCompleted = isAt(successUrl)
  page.close()
  void injector.get(UserProfileCubit).userUpdateSettingsMembership({ isCompleted })
  if (isCompleted) onPaid?.()
  else
    void wait(5000).then(() =>
      utilShowCustomNotification(translate('pricesmart_pay_error'), translate('pricesmart_settings'), { isBad: true }),
    )
}
