import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { EnumOpenWalletFrom } from '@/app/features/wallet/enums/enum_open_wallet_from'
import { Wallet } from '@/app/features/wallet/presentation/widgets/methods/wallet'
import { WalletZuviCash } from '@/app/features/wallet/presentation/widgets/methods/wallet_zuvi_cash'
import { useIsPaidByCompany } from '../../cubit/use_is_paid_by_company'
import { usePaymenthMethodsToShow } from '../../cubit/use_paymenth_methods_to_show'
import styles from './market_checkout_wallet.module.css'

/** The customer's balance and how they pay the rest, unless their company does. */
export function MarketCheckoutWallet({ isGuest }: { isGuest: boolean }) {
  const { color } = useCubitState(CartCubit)
  const paymentMethodsToShow = usePaymenthMethodsToShow()
  if (useIsPaidByCompany()) return null
  return (
    <>
      <div className={styles.cash}>
        <WalletZuviCash color={color} isCompact />
      </div>
      <Wallet
        isDisabled={isGuest}
        color={color}
        openWalletFrom={EnumOpenWalletFrom.marketplace}
        cancelDebtFrom={EnumCancelDebtFrom.marketCheckout}
        paymentMethodsToShow={paymentMethodsToShow}
      />
    </>
  )
}
