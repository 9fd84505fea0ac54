import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import styles from './login_terminos_condition.module.css'

export function LoginTerminosCondition() {
  const page = usePage()
  return (
    <p className={styles.terms}>
      {translate('login_term_text')}
      <button onClick={() => void page.push('/profile/terms')}>{translate('login_term_condition')}</button>
    </p>
  )
}
