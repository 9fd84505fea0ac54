import { addressTypeNames } from '@/app/features/location/utils/address_texts'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { EnumFavoriteLocationType } from '../../enums/enum_favorite_location_type'
import { addressTypeIcons } from '../address_type_icons'
import styles from './favorite_locations_type_button.module.css'

interface FavoriteLocationsTypeButtonProps {
  type: EnumFavoriteLocationType
  isSelected: boolean
  onTap: () => void
}

/** One of the kinds that an address can be saved as. */
export function FavoriteLocationsTypeButton({ type, isSelected, onTap }: FavoriteLocationsTypeButtonProps) {
  return (
    <button role="radio" aria-checked={isSelected} className={styles.button} onClick={onTap}>
      <Icon icon={addressTypeIcons[type]} size={50} color="#6a9eb8" />
      {addressTypeNames[type]}
    </button>
  )
}
