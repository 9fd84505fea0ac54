import { use, useSyncExternalStore } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { device } from '@/app/core/device/device'
import { translate } from '@/app/core/localization/translate'
import { TitleIdContext } from '@/app/core/routes/title_id'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { SharedTextAreaFieldWithOkAction } from '@/app/shared/presentation/widgets/shared_text_area_field_with_ok_action/shared_text_area_field_with_ok_action'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { OrderModel } from '../../../data/models/order_model'
import { CancelOrderCubit } from '../../cubit/cancel_order_cubit'
import { others, reasonLengths } from '../../cubit/cancel_order_state'
import styles from './shared_cancel_order_bottom_sheet.module.css'

interface SharedCancelOrderBottomSheetProps {
  order: OrderModel
  onDone: () => void
}

/** That the order is cancelled, and the reasons to choose from. */
export function SharedCancelOrderBottomSheet({ order, onDone }: SharedCancelOrderBottomSheetProps) {
  const cubit = useCubit(CancelOrderCubit)
  const { reasons, selectedReason, otherReason, canSend, isWorking } = useCubitState(CancelOrderCubit)
  const isTyping = useSyncExternalStore(device.keyboard.listen, () => device.keyboard.state > 1)
  const send = async () => {
    if (await cubit.sendReasonForCancelingOrder(order)) onDone()
    else utilOrderErrorMessage()
  }
  return (
    <div className={styles.sheet} data-is-typing={isTyping}>
      <h1 id={use(TitleIdContext)} className={styles.title}>
        {translate('payorder_btn_cancel')}
      </h1>
      <div className={styles.content}>
        <Icon icon={AppIcons.checkCircle} size={70} color="var(--success)" className={styles.done} />
        <h2>{translate('your_order_has_been_cancelled')}</h2>
        <p>{translate('why_cancelled')}</p>
        <div role="radiogroup" aria-label={translate('why_cancelled')}>
          {reasons.map((reason) => (
            <button
              key={reason}
              className={styles.reason}
              role="radio"
              aria-checked={reason === selectedReason}
              onClick={() => cubit.setSelectedReason(reason)}
            >
              <span className="grow">{reason}</span>
              <Icon icon={AppIcons.check} size={14} className={styles.tick} />
            </button>
          ))}
        </div>
        {selectedReason === others && (
          <SharedTextAreaFieldWithOkAction
            hintText={translate('write_the_reason')}
            value={otherReason}
            cursorColor="var(--success)"
            minLines={4}
            maxLines={8}
            maxLength={reasonLengths.max}
            noteText={translate('cancel_order_minimun_characters')}
            onChanged={(text) => cubit.setOtherReason(text)}
          />
        )}
      </div>
      <div className={styles.foot}>
        <SharedAcceptBtn
          text={translate('payorder_btn_cancel')}
          color="var(--success)"
          height={56}
          fontSize={19}
          isEnabled={canSend}
          isLoading={isWorking}
          onTap={() => void (isWorking || send())}
        />
      </div>
    </div>
  )
}
