import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { HiddenTitle } from '@/app/core/routes/title_id'
import { ReasonCubit } from '@/app/shared/presentation/cubit/reason_cubit'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { ReasonForm } from '@/app/shared/presentation/widgets/reasons/reason_form'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { OrderModel } from '../../../data/models/order_model'
import type { CancelOrderCubit } from '../../cubit/cancel_order_cubit'
import styles from './shared_cancel_order_bottom_sheet.module.css'

interface SharedCancelOrderBottomSheetProps {
  order: OrderModel
  cubit: CancelOrderCubit
  onDone: () => void
}

/** That the order is cancelled, and the reasons to choose from. */
export function SharedCancelOrderBottomSheet({ order, cubit, onDone }: SharedCancelOrderBottomSheetProps) {
  const { canSend, isWorking } = useCubitState(ReasonCubit)
  const send = async () => {
    if (await cubit.sendReasonForCancelingOrder(order)) onDone()
    else {
      const title = translate('your_order_has_been_cancelled')
      utilOrderErrorMessage({ title, body: translate('cancel_order_reason_failed'), onGiveUp: onDone })
    }
  }
  return (
    <div className={styles.sheet}>
      {/* What the sign says at once has to be heard first. */}
      <HiddenTitle>{translate('your_order_has_been_cancelled')}</HiddenTitle>
      <h1 className={styles.title}>{translate('payorder_btn_cancel')}</h1>
      <ReasonForm
        sign={<Icon icon={AppIcons.checkCircle} size={70} color="var(--success)" />}
        title={translate('your_order_has_been_cancelled')}
        question={translate('why_cancelled')}
        color="var(--success)"
        hintText={translate('write_the_reason')}
        noteText={translate('cancel_order_minimun_characters')}
        maxLength={256}
      >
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
      </ReasonForm>
    </div>
  )
}
