import { translate } from '@/app/core/localization/translate'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'

/** Tells how to find a place while there is no saved one. */
export function EmptyLocationsWarning() {
  const sign = <Icon icon={AppIcons.mapPinStar} size={60} color="var(--ink-gone)" />
  return <MessagePanel sign={sign} message={translate('find_starting_point_profile')} />
}
