import { lazy, Suspense, use } from 'react'
import { translate } from '@/app/core/localization/translate'
import { TitleIdContext } from '@/app/core/routes/title_id'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './custom_list_of_countries.module.css'

const Countries = lazy(() => import('./countries'))

/** Lets the customer choose a country; its calling code is kept. */
export function CustomListOfCountries({ close }: { close: () => void }) {
  const titleId = use(TitleIdContext)
  return (
    <div className={styles.card}>
      <header className={styles.header}>
        <h1 id={titleId}>{translate('login_choose_country')}</h1>
        <button className="touch" aria-label={translate('close')} onClick={close}>
          <Icon icon={AppIcons.close} size={28} />
        </button>
      </header>
      <Suspense fallback={<Spinner size={30} color="var(--brand)" />}>
        <Countries onChosen={close} />
      </Suspense>
    </div>
  )
}
