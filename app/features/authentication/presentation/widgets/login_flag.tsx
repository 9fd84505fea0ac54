import { useState } from 'react'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { CustomListOfCountries } from './custom_list_of_countries'
import styles from './login_flag.module.css'

/** The calling code of the customer's country, which opens the list of all. */
export function LoginFlag() {
  const [phoneCode, setPhoneCode] = useState(preferences.phoneCode)
  const choose = async () => {
    await utilShowAlertDialog((close) => <CustomListOfCountries close={close} />, { isDismissible: true })
    setPhoneCode(preferences.phoneCode)
  }
  return (
    <button
      className={styles.flag}
      aria-label={`${translate('login_choose_country')}, ${phoneCode}`}
      onClick={() => void choose()}
    >
      {phoneCode}
      <Icon icon={AppIcons.arrowDown} size={14} />
    </button>
  )
}
