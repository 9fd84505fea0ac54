import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { VersionCubit } from '@/app/features/profile/presentation/cubit/version_cubit'
import { LoginSupportWidget } from './login_support_widget'
import styles from './login_version_footer.module.css'

/** The version of the app. On a low screen help stands beside it. */
export function LoginVersionFooter() {
  const version = useCubitState(VersionCubit)
  return (
    <footer className={styles.footer}>
      <span>
        {translate('version')} {version}
      </span>
      <span className={styles.support}>
        <LoginSupportWidget />
      </span>
    </footer>
  )
}
