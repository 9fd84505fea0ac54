import { translate } from '@/app/core/localization/translate'
import type { CustomerAddress } from '../data/models/customer_address'

const commonAliases = new Map([
  ['home', translate('favorites_locations_home')],
  ['work', translate('favorites_locations_work')],
])

/** The name of a saved address; the two that everybody has are stored in English. */
export function utilTranslateAddressAlias(alias: string): string {
  return commonAliases.get(alias.toLowerCase()) ?? alias
}

/** A saved address on one line, with what helps to find the door. */
export function getFullAddress({ buildingAppartment, address, referencePoint }: CustomerAddress): string {
  return [buildingAppartment, address, referencePoint].filter(Boolean).join(', ')
}

/** The street alone, unless that says too little. */
export function getHomeHeaderLocation(address: string): string {
  const [street = ''] = address.split(',', 1)
  return street.length < 12 ? address : street
}
