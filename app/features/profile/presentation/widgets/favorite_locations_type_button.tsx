import { Icon } from '@/zuvi_ds/icons/icon'
import type { EnumFavoriteLocationType } from '../../enums/enum_favorite_location_type'
import { favoriteLocationTypes } from '../favorite_location_types'
import styles from './favorite_locations_type_button.module.css'

interface FavoriteLocationsTypeButtonProps {
  type: EnumFavoriteLocationType
  isSelected: boolean
  onTap: () => void
}

/** One of the kinds that an address can be saved as. */
export function FavoriteLocationsTypeButton({ type, isSelected, onTap }: FavoriteLocationsTypeButtonProps) {
  const { name, icon } = favoriteLocationTypes[type]
  return (
    <button role="radio" aria-checked={isSelected} className={styles.button} onClick={onTap}>
      <Icon icon={icon} size={50} color="#6a9eb8" />
      {name}
    </button>
  )
}
