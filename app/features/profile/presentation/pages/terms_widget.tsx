import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { WebPage } from '@/app/shared/presentation/widgets/web_view/web_page'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './terms_widget.module.css'

/** The terms of use, as the service publishes them. */
export default function TermsWidget() {
  const page = usePage()
  const title = translate('terms_and_conditions')
  return (
    <main className={styles.page} data-biz="home">
      <header className={styles.header}>
        <h1>{title}</h1>
        <button className="touch" aria-label={translate('close')} onClick={() => page.close()}>
          <Icon icon={AppIcons.close} size={28} />
        </button>
      </header>
      <WebPage url={AppEndpoints.termsPage} title={title} />
    </main>
  )
}
