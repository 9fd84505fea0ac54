import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'

/** Says in passing why a link opens nothing. */
export function notifyOfLink(
  message: string,
  options: { isDismissible?: boolean; duration?: number } = {},
): Promise<void> {
  return utilShowFlushBar(AppIcons.warning, message, {
    iconColor: 'var(--error-glow)',
    flushbarPosition: 'bottom',
    padding: 8,
    ...options,
  })
}
