import emptyPage from '@/assets/images/empty_page.png'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import styles from './merchant_details_empty.module.css'

/** In the place of a catalogue without anything in it. */
export function MerchantDetailsEmpty() {
  return (
    <div className={styles.empty} role="status">
      <img src={emptyPage} alt="" />
      <p>{translate('merchant_details_empty_message')}</p>
      <button className="way_out" onClick={() => ZuviRouter.popOnly()}>
        {translate('merchant_details_see_other_merchants')}
      </button>
    </div>
  )
}
