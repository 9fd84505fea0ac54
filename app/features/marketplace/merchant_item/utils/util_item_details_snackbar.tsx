import type { ReactNode } from 'react'
import { sharedSnackBar } from '@/app/shared/presentation/widgets/notices/shared_snack_bar'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'

/** Says in passing why something did not go on. */
export function utilItemDetailsSnackbar(
  iconColor: string,
  message: string,
  { icon, seconds = 3 }: { icon?: ReactNode; seconds?: number } = {},
): void {
  sharedSnackBar({
    title: message,
    style: { color: 'var(--paper-low)' },
    icon: icon ?? <Icon icon={AppIcons.alert} size={28} color={iconColor} />,
    backgroundColor: 'rgb(78 75 102 / 95%)',
    duration: seconds * 1000,
  })
}
