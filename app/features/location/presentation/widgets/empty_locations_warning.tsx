import { translate } from '@/app/core/localization/translate'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './empty_locations_warning.module.css'

/** Tells how to find a place while there is no saved one. */
export function EmptyLocationsWarning() {
  return (
    <p className={styles.warning}>
      <Icon icon={AppIcons.mapPinStar} size={70} color="var(--ink-gone)" />
      {translate('find_starting_point_profile')}
    </p>
  )
}
