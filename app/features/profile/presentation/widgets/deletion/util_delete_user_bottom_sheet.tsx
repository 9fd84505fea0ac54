import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { ReasonCubit } from '@/app/shared/presentation/cubit/reason_cubit'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { ReasonForm } from '@/app/shared/presentation/widgets/reasons/reason_form'
import { showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import { KeyboardDoneOption } from '@/app/shared/presentation/widgets/wrappers/keyboard_done_option'
import exclamationError from '@/assets/images/exclamation_error.png'
import { deleteAccount } from '../../../utils/delete_account'
import type { DeleteUserCubit } from '../../cubit/delete_user_cubit'
import styles from './util_delete_user_bottom_sheet.module.css'

/** Asks why the customer leaves, and deletes the account. */
export function utilDeleteUserBottomSheet(cubit: DeleteUserCubit): void {
  showZuviBottomSheet(
    (close) => (
      <CubitProvider type={ReasonCubit} value={cubit}>
        <KeyboardDoneOption textColor="var(--error)" barColor="white">
          <SharedDeleteUserBottomSheet cubit={cubit} onCancel={close} />
        </KeyboardDoneOption>
      </CubitProvider>
    ),
    { title: translate('delete_user'), isDismissible: false, resizeToAvoidBottomInset: true },
  )
}

interface SharedDeleteUserBottomSheetProps {
  cubit: DeleteUserCubit
  onCancel: () => void
}

function SharedDeleteUserBottomSheet({ cubit, onCancel }: SharedDeleteUserBottomSheetProps) {
  const { canSend, isWorking } = useCubitState(ReasonCubit)
  return (
    <ReasonForm
      sign={<img src={exclamationError} height={70} alt="" />}
      title={translate('delete_user_wants_to_delete')}
      question={translate('delete_user_select_reason')}
      color="var(--error)"
      hintText={translate('delete_user_hint_text')}
      maxLength={500}
    >
      <div className={styles.foot}>
        <SharedAcceptBtn
          text={translate('delete_user')}
          color="var(--error)"
          width={190}
          height={48}
          fontSize={18}
          fontWeight={700}
          isEnabled={canSend}
          isLoading={isWorking}
          onTap={() => void deleteAccount(cubit)}
        />
        <button className={styles.stay} onClick={onCancel}>
          {translate('btn_cancel_name')}
        </button>
      </div>
    </ReasonForm>
  )
}
