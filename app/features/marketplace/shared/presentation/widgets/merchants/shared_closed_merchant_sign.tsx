import { translate } from '@/app/core/localization/translate'
import closedSign from '@/assets/images/merchant_closed.png'
import styles from './shared_closed_merchant_sign.module.css'

/** Hangs over the top right corner of a merchant's logo. */
export function SharedClosedMerchantSign() {
  return <img className={styles.sign} src={closedSign} alt={translate('filters_close')} />
}
