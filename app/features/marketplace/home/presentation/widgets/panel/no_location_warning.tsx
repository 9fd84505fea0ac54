import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { LocationPageFromEnum } from '@/app/features/location/enums/location_page_from_enum'
import pins from '@/assets/images/location-3-pin-gray.png'
import styles from './no_location_warning.module.css'

/** Stands in the place of merchants as long as nobody knows where they should deliver. */
export function NoLocationWarning() {
  const locate = () => void ZuviRouter.router.push('/location', { extra: { enum: LocationPageFromEnum.home } })
  return (
    <div className={styles.warning} role="status">
      <img className={styles.pins} src={pins} alt="" />
      <p>{translate('no_location_warning')}</p>
      <button className={`way_out ${styles.locate}`} onClick={locate}>
        {translate('location_dialog_locate_on_map')}
      </button>
    </div>
  )
}
