import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { EnumCancelDebtFrom } from '../../enums/enum_cancel_debt_from'
import { openDebtDetails } from '../../utils/open_debt_details'
import { DebtInfoCubit } from '../cubit/debt_info_cubit'
import styles from './debt_overview.module.css'
import { DebtWarningWidget } from './debt_warning_widget'
import { LoadingDebt } from './loading_debt'

/** Tells customers that they owe something, and leads to where they can pay it. */
export function DebtOverview({ cancelDebtFrom }: { cancelDebtFrom: EnumCancelDebtFrom }) {
  const { debtInfo } = useCubitState(DebtInfoCubit)
  if (!debtInfo) return <LoadingDebt />
  if (debtInfo.totalDebt <= 0) return null

  const message = debtInfo.hasSingleDebt ? 'debt_overview_message_single' : 'debt_overview_message'
  return (
    <button className={styles.banner} onClick={() => openDebtDetails(cancelDebtFrom, debtInfo.totalDebt)}>
      <DebtWarningWidget>
        <span className="grow">{utilGetSettingsMessage(message)}</span>
        <span className={styles.action}>
          {utilGetSettingsMessage('debt_overview_action')}
          <Icon icon={AppIcons.arrowRight} size={11} />
        </span>
      </DebtWarningWidget>
    </button>
  )
}
