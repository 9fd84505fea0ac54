import { translate } from '@/app/core/localization/translate'
import { SharedSheetCustomDialog } from '@/app/shared/presentation/widgets/dialogs/shared_sheet_custom_dialog'
import lock from '@/assets/icons/down-lock.png'

/** Tells that a part of the service is down. */
export function LockDialog({ onPressed }: { onPressed: () => void }) {
  return (
    <SharedSheetCustomDialog
      image={lock}
      imageWidth={150}
      imageHeight={150}
      title={translate('app_lock_title')}
      body={translate('app_lock_error')}
      btnName={translate('ok')}
      onPressed={onPressed}
    />
  )
}
