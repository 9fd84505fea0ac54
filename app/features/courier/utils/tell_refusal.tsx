import { translate, type TextKey } from '@/app/core/localization/translate'
import { utilItemDetailsSnackbar } from '@/app/features/marketplace/merchant_item/utils/util_item_details_snackbar'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'

/** Says why the route stays as it is. */
export function tellRefusal(key: TextKey): void {
  const color = 'var(--error-glow)'
  utilItemDetailsSnackbar(color, translate(key), {
    icon: <Icon icon={AppIcons.warning} size={28} color={color} />,
    seconds: 4,
  })
}
