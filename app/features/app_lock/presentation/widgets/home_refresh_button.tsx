import { translate } from '@/app/core/localization/translate'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import styles from './home_refresh_button.module.css'

interface HomeRefreshButtonProps {
  loading: boolean
  onTap: () => void
}

/** Tries again what has failed. */
export function HomeRefreshButton({ loading, onTap }: HomeRefreshButtonProps) {
  return (
    <div className={styles.place}>
      {loading ? (
        <Spinner size={25} />
      ) : (
        <button className={styles.button} onClick={onTap}>
          {translate('refresh')}
        </button>
      )}
    </div>
  )
}
