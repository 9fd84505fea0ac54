import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { NoteBox } from '@/app/shared/presentation/widgets/notices/note_box'
import { utilGetYappySettingMsg } from '@/app/utils/calls/util_settings_messages'
import styles from './cancelled_order.module.css'

interface CancelledOrderProps {
  reason: string
  /** Also tells what becomes of the money. */
  showWarning: boolean
}

/** Why an order was cancelled. */
export function CancelledOrder({ reason, showWarning }: CancelledOrderProps) {
  const { yappySettings } = useCubitState(GlobalSettingsCubit)
  return (
    <div className={styles.place}>
      <NoteBox isLong={showWarning}>
        <div className={styles.content}>
          <h3>{translate('order_cancelled')}</h3>
          <p>
            <b>{translate('order_cancelled_reason')}</b> {reason}
          </p>
          {showWarning && (
            <p className={styles.warning}>{utilGetYappySettingMsg('cancelled_order_warning', yappySettings)}</p>
          )}
        </div>
      </NoteBox>
    </div>
  )
}
