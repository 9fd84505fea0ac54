import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { useReconnected } from '@/app/utils/hooks/use_reconnected'
import { shortMoney } from '@/app/utils/text/money'
import logo from '@/assets/images/zuvi_logox.png'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import { WalletCashCubit } from '../../cubit/wallet_cash_cubit'
import styles from './wallet_zuvi_cash.module.css'

interface WalletZuviCashProps {
  /** That of the logo. */
  color: string
  /** For pages where the balance is one thing among many. */
  isCompact?: boolean
}

/** The customer's own balance. */
export function WalletZuviCash({ color, isCompact = false }: WalletZuviCashProps) {
  const wallet = useCubit(WalletCashCubit)
  const { amount } = useCubitState(WalletCashCubit)
  useReconnected(() => wallet.getCashZuvi())
  return (
    <div className={styles.cash} data-is-compact={isCompact}>
      <TintedImage src={logo} color={color} width={28} height={28} />
      <span className="grow">{translate('zuvi_cash')}</span>
      <b>{amount !== undefined && shortMoney(amount)}</b>
    </div>
  )
}
