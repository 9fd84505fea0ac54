import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon, type IconGlyph } from '@/zuvi_ds/icons/icon'
import { sharedSnackBar } from './shared_snack_bar'

/** Says in passing what has become of a tap. */
export function utilItemDetailsSnackbar(
  iconColor: string,
  message: string,
  { icon = AppIcons.alert, seconds = 3 }: { icon?: IconGlyph; seconds?: number } = {},
): void {
  sharedSnackBar({
    title: message,
    style: { color: 'var(--paper-low)' },
    icon: <Icon icon={icon} size={28} color={iconColor} />,
    backgroundColor: 'rgb(78 75 102 / 95%)',
    duration: seconds * 1000,
  })
}
