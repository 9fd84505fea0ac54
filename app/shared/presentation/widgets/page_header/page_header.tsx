import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { useInsetTop } from '@/app/utils/hooks/use_inset_top'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './page_header.module.css'

/** The title of a plain white page, with the way back. */
export function PageHeader({ title, showDivider = false }: { title: string; showDivider?: boolean }) {
  const { close } = usePage()
  const below = useInsetTop() - 3
  return (
    <header className={styles.header} data-divided={showDivider} style={{ paddingTop: below < 0 ? 18 : below }}>
      <button aria-label={translate('back')} onClick={() => close()}>
        <Icon icon={AppIcons.arrowLeft} size={23} />
      </button>
      <h1 className="one">{title}</h1>
    </header>
  )
}
