import { translate } from '@/app/core/localization/translate'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'

/** Says what could not be found, and how the customer gets on, beside what they need for that. */
export function tellNotFound(what: 'position_not_found' | 'address_not_found'): void {
  void utilShowFlushBar(AppIcons.warning, translate(what), {
    iconColor: 'var(--error-glow)',
    flushbarPosition: what === 'position_not_found' ? 'bottom' : 'top',
  })
}
