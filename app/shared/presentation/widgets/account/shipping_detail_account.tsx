import { translate } from '@/app/core/localization/translate'
import accountWarning from '@/assets/icons/account-warning.png'
import warningGrey from '@/assets/icons/warning-grey.png'
import { AppExpansionTile } from '@/zuvi_ds/elements/expansion_tile/app_expansion_tile'
import { SharedAcceptBtn } from '../buttons/shared_accept_btn'
import styles from './shipping_detail_account.module.css'

interface ShippingDetailAccountProps {
  /** That of the button. */
  color: string
  onLogin: () => void
}

/** Invites guests to sign in, where an account is needed to go on. */
export function ShippingDetailAccount({ color, onLogin }: ShippingDetailAccountProps) {
  return (
    <AppExpansionTile
      title={translate('account_and_privacy')}
      leading={<img src={accountWarning} width={33} height={33} alt="" />}
      padding="10px 24px 0"
      initiallyExpanded
      hideArrow
    >
      <div className={styles.invitation}>
        <img src={warningGrey} width={37} height={37} alt="" />
        <p className={styles.long}>{translate('login_complete')}</p>
        <p className={styles.short}>{translate('login_short')}</p>
        <SharedAcceptBtn
          text={translate('login')}
          color={color}
          width={156}
          height={40}
          fontSize={19}
          onTap={onLogin}
        />
      </div>
    </AppExpansionTile>
  )
}
