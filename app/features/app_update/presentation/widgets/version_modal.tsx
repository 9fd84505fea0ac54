import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { SharedSheetCustomDialog } from '@/app/shared/presentation/widgets/dialogs/shared_sheet_custom_dialog'
import notice from '@/assets/images/exclamation_add.png'
import { AppUpdateCubit } from '../cubit/app_update_cubit'

interface VersionModalProps {
  onUpdate: () => void
  close: () => void
}

/** There is a newer version, which the customer can put off until tomorrow. */
export function VersionModal({ onUpdate, close }: VersionModalProps) {
  const appUpdate = useCubit(AppUpdateCubit)
  const postpone = () => {
    appUpdate.postponeUpdate()
    close()
  }
  return (
    <SharedSheetCustomDialog
      image={notice}
      title={translate('update_title')}
      body={translate('update_text')}
      sharedAcceptBtn={
        <SharedAcceptBtn text={translate('update_btn')} color="var(--notice)" height={56} onTap={onUpdate} />
      }
      secondBtnName={translate('route_delete_point_cancel')}
      onPressedSecondBtn={postpone}
    />
  )
}
