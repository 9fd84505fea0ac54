import { translate, type TextKey } from '@/app/core/localization/translate'
import { utilItemDetailsSnackbar } from '@/app/shared/presentation/widgets/notices/util_item_details_snackbar'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'

/** Says why the route stays as it is. */
export function tellRefusal(key: TextKey): void {
  utilItemDetailsSnackbar('var(--error-glow)', translate(key), { icon: AppIcons.warning, seconds: 4 })
}
