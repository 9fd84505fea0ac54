import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import styles from './login_terminos_condition.module.css'

export function LoginTerminosCondition() {
  return (
    <p className={styles.terms}>
      {translate('login_term_text')}
      <button onClick={() => void ZuviRouter.router.push('/profile/terms')}>{translate('login_term_condition')}</button>
    </p>
  )
}
