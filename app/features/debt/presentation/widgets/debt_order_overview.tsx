import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import type { OrderModel } from '@/app/features/order/data/models/order_model'
import type { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { payDebts } from '../../utils/pay_debts'
import { withAmounts } from '../../utils/util_debt_error_messages'
import { CancelDebtCubit } from '../cubit/cancel_debt_cubit'
import { showDebtCreditCardBottomSheet } from './debt_credit_card_bottom_sheet'
import styles from './debt_order_overview.module.css'
import { DebtWarningWidget } from './debt_warning_widget'

/** What is still owed for an order, why, and both ways to pay it. */
export function DebtOrderOverview({ order }: { order: OrderModel }) {
  const cancelDebt = useCubit(CancelDebtCubit)
  const isPaying = useCubitState(CancelDebtCubit, ({ status }) => status === 'loading')
  const debt = order.additionalInfo?.debt
  if (!debt) return null

  const pay = (card?: CardResponseModel) => cancelDebt.cancelDebtOrder(debt, order, card)
  const isUnpaid = order.pendingPayments.some(
    ({ generatedBy, status }) => generatedBy === 'order_debt' && status === 'pending',
  )
  return (
    <div className={styles.box}>
      <DebtWarningWidget>
        <div className={styles.content}>
          <h3>{withAmounts('order_debt_warning_title', { debt })}</h3>
          <p>{utilGetSettingsMessage(`order_debt_warning_${isUnpaid ? 'full' : 'ajust'}_debt_content`)}</p>
          <button
            disabled={isPaying}
            onClick={() => showDebtCreditCardBottomSheet({ onPay: (card) => void payDebts(pay, { card }) })}
          >
            {translate('order_debt_change_method')}
          </button>
          <button className="filled" disabled={isPaying} onClick={() => void payDebts(pay)}>
            {isPaying ? <Spinner color="white" /> : translate('error_msg_debt_pay_button')}
          </button>
        </div>
      </DebtWarningWidget>
    </div>
  )
}
