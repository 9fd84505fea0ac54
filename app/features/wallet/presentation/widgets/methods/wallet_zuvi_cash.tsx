import { translate } from '@/app/core/localization/translate'
import logo from '@/assets/images/zuvi_logox.png'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import styles from './wallet_zuvi_cash.module.css'

interface WalletZuviCashProps {
  /** With two decimals. */
  amount: string
  /** That of the logo. */
  color: string
  /** For pages where the balance is one thing among many. */
  isCompact?: boolean
}

/** The customer's own balance. */
export function WalletZuviCash({ amount, color, isCompact = false }: WalletZuviCashProps) {
  return (
    <div className={styles.cash} data-is-compact={isCompact}>
      <TintedImage src={logo} color={color} width={28} height={28} />
      <span className="grow">{translate('zuvi_cash')}</span>
      <b>${amount}</b>
    </div>
  )
}
