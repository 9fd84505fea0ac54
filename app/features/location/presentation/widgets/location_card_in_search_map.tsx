import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { usePage } from '@/app/core/routes/page'
import { EnumFavoriteLocationType } from '@/app/features/profile/enums/enum_favorite_location_type'
import { SharedIconLocation } from '@/app/shared/presentation/widgets/location/shared_icon_location'
import clock from '@/assets/icons/clock.png'
import homeLocation from '@/assets/icons/home-location.png'
import otherLocation from '@/assets/icons/other-location.png'
import workLocation from '@/assets/icons/work-location.png'
import type { CustomerAddress } from '../../data/models/customer_address'
import { deliveryTo } from '../../utils/saved_address_at'
import { LocationManagerCubit } from '../cubit/location_manager_cubit'
import styles from './location_card_in_search_map.module.css'

const { home, work, recent, other } = EnumFavoriteLocationType

/** What stands for each kind of saved address. */
export const addressSigns = { [home]: homeLocation, [work]: workLocation, [recent]: clock, [other]: otherLocation }

/** A saved address. A tap has orders delivered there. */
export function LocationCardInSearchMap({ address }: { address: CustomerAddress }) {
  const page = usePage()
  const locationManager = useCubit(LocationManagerCubit)
  const { type, position: location } = address
  const details = deliveryTo(address)
  const select = () => {
    if (location) void locationManager.selectLocation({ location, ...details })
    page.close()
  }
  return (
    <ProfileOptionsTileInMap
      icon={addressSigns[type]}
      title={details.homeAddress}
      subtitle={details.address}
      onTap={select}
    />
  )
}

interface ProfileOptionsTileInMapProps {
  icon: string
  title: string
  subtitle: string
  onTap: () => void
}

function ProfileOptionsTileInMap({ icon, title, subtitle, onTap }: ProfileOptionsTileInMapProps) {
  return (
    <button className={styles.tile} onClick={onTap}>
      <span className={styles.sign}>
        <SharedIconLocation imagePath={icon} />
      </span>
      <span className={styles.texts}>
        <b className="one">{title}</b>
        <small className="one">{subtitle}</small>
      </span>
    </button>
  )
}
