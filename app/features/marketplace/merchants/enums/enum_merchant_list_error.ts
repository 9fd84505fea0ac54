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
