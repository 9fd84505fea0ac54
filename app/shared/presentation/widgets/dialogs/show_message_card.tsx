import { utilShowAlertDialog, type AlertDialogOptions } from '@/app/utils/navigation/util_show_alert_dialog'
import { SharedSheetCustomDialog, type SharedSheetCustomDialogProps } from './shared_sheet_custom_dialog'

/** Tells or asks something on the app's message card, whose buttons also close it. Gives whether the main one did. */
export async function showMessageCard(
  { onPressed, onPressedSecondBtn, ...card }: SharedSheetCustomDialogProps,
  options?: AlertDialogOptions,
): Promise<boolean> {
  const isAccepted = await utilShowAlertDialog<boolean>(
    (close) => (
      <SharedSheetCustomDialog
        {...card}
        onPressed={() => {
          close(true)
          onPressed?.()
        }}
        onPressedSecondBtn={() => {
          close()
          onPressedSecondBtn?.()
        }}
      />
    ),
    options,
  )
  return isAccepted === true
}
