import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { NoteBox } from '@/app/shared/presentation/widgets/notices/note_box'
import { utilGetYappySettingMsg } from '@/app/utils/calls/util_settings_messages'
import styles from './yappy_warning_cancelled.module.css'

/** Where the money of an order that was paid with Yappy goes if it is cancelled now. */
export function YappyWarningCancelled() {
  const { yappySettings } = useCubitState(GlobalSettingsCubit)
  const account = useCubitState(UserProfileCubit, ({ bankAccount }) => bankAccount?.accountNumber)
  return (
    <div className={styles.place}>
      <NoteBox tone="error">
        {account
          ? utilGetYappySettingMsg('yappy_refund_account', yappySettings, { keyReplace: '{account}', replace: account })
          : utilGetYappySettingMsg('yappy_cancel_order_message', yappySettings)}
      </NoteBox>
    </div>
  )
}
