import { translate } from '@/app/core/localization/translate'

/** Why a list of merchants is not shown. */
export enum EnumMerchantListError {
  /** The banner or its merchants are not to be had here. */
  location = 'location',
  connection = 'connection',
  hasNoLocationSet = 'hasNoLocationSet',
  /** The corporate is switched off. */
  corporateEnabled = 'corporateEnabled',
  /** None of its merchants delivers to the customer. */
  outOfCover = 'outOfCover',
}

const { connection, hasNoLocationSet } = EnumMerchantListError

export function getErrorText(error: EnumMerchantListError, message: string): string {
  if (error === connection) return translate('merchant_list_error_server')
  return error === hasNoLocationSet ? translate('no_location_warning') : message
}

export function getErrorButtonText(error: EnumMerchantListError): string {
  if (error === connection) return translate('refresh')
  return translate(error === hasNoLocationSet ? 'location_dialog_locate_on_map' : 'search')
}
