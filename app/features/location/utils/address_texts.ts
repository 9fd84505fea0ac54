import { translate } from '@/app/core/localization/translate'
import { EnumFavoriteLocationType } from '@/app/features/profile/enums/enum_favorite_location_type'
import type { CustomerAddress } from '../data/models/customer_address'

const { home, work, recent, other } = EnumFavoriteLocationType

/** What the kinds of saved addresses are called. */
export const addressTypeNames = {
  [home]: translate('favorites_locations_home'),
  [work]: translate('favorites_locations_work'),
  [recent]: translate('favorites_locations_recent'),
  [other]: translate('favorites_locations_otros'),
}

/** The name of a saved address; the two that everybody has are stored in English. */
export function utilTranslateAddressAlias(alias: string): string {
  const type = [home, work].find((type) => type === alias.toLowerCase())
  return type ? addressTypeNames[type] : alias
}

/** A saved address on one line, with what helps to find the door. Keyboards leave blanks behind words. */
export function getFullAddress({ buildingAppartment, address, referencePoint }: CustomerAddress): string {
  return [buildingAppartment, address, referencePoint].flatMap((part) => part?.trim() || []).join(', ')
}

/** The street alone, unless that says too little. */
export function getHomeHeaderLocation(address: string): string {
  const [street = ''] = address.split(',', 1)
  return street.length < 12 ? address : street
}
