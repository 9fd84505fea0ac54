import { translate } from '@/app/core/localization/translate'
import { SharedSheetCustomDialog } from '@/app/shared/presentation/widgets/dialogs/shared_sheet_custom_dialog'
import error from '@/assets/images/exclamation_error.png'

/** The installed version is too old: nothing closes this. */
export function VersionForceModal({ onUpdate }: { onUpdate: () => void }) {
  return (
    <SharedSheetCustomDialog
      image={error}
      title={translate('update_title')}
      body={translate('update_force_text')}
      btnName={translate('update_btn')}
      color="var(--error)"
      onPressed={onUpdate}
    />
  )
}
