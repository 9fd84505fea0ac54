import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './title_bar.module.css'

interface TitleBarProps {
  title: string
  height: number
  /** Where the arrow leads, if not simply back. */
  onBack?: () => void
}

/** The title of a page that is all about one thing. It scrolls away with the page. */
export function TitleBar({ title, height, onBack = () => ZuviRouter.popOnly() }: TitleBarProps) {
  return (
    <header className={styles.bar} style={{ height }}>
      <button className="touch" aria-label={translate('back')} onClick={onBack}>
        <Icon icon={AppIcons.arrowLeft} size={24} />
      </button>
      <h1 className="title">{title}</h1>
    </header>
  )
}
