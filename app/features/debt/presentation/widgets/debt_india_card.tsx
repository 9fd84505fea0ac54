import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import type { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { money } from '@/app/utils/text/money'
import logo from '@/zuvi_ds/assets/images/zuvi_logo.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import type { EnumCancelDebtFrom } from '../../enums/enum_cancel_debt_from'
import { payDebts } from '../../utils/pay_debts'
import { CancelDebtCubit } from '../cubit/cancel_debt_cubit'
import { askToPayDebt } from './ask_to_pay_debt'
import styles from './debt_india_card.module.css'

interface DebtIndiaCardProps {
  amount: number
  /** Nothing else is owed. */
  returnToOrigin: boolean
  cancelDebtFrom: EnumCancelDebtFrom
}

/** What is owed from before, which can be paid by itself. */
export function DebtIndiaCard({ amount, returnToOrigin, cancelDebtFrom }: DebtIndiaCardProps) {
  const cancelDebt = useCubit(CancelDebtCubit)
  const pay = (card?: CardResponseModel) => cancelDebt.cancelDebtV2(amount, returnToOrigin, card)
  const isPaying = useCubitState(CancelDebtCubit, ({ status }) => status === 'loading')
  const title = utilGetSettingsMessage('debt_india_card_title')
  const action = utilGetSettingsMessage('debt_india_card_action_button')
  return (
    <section className={styles.card}>
      <span className={styles.kind}>
        <TintedImage src={logo} color="white" width={29} height={13} />
      </span>
      <b className={`one ${styles.name}`}>{title}</b>
      <span className={styles.warning}>
        <Icon icon={AppIcons.warning} size={12} />
        {utilGetSettingsMessage('debt_india_card_pending_debt')}
      </span>
      <span className={styles.number}>{utilGetSettingsMessage('debt_india_card_content')}</span>
      <b className={styles.amount} data-is-owed="true">
        {money(amount)}
      </b>
      <button
        className={`filled ${styles.pay}`}
        aria-label={`${action} ${title}`}
        disabled={isPaying}
        onClick={() => askToPayDebt('india', amount, () => payDebts(pay, { cancelDebtFrom }))}
      >
        {action}
        <Icon icon={AppIcons.arrowRight} size={10} />
      </button>
    </section>
  )
}
