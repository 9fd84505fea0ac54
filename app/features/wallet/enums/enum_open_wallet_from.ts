/** Where the sheet of a payment method was opened from. From `yappi` it holds the form of the Yappy account. */
export enum EnumOpenWalletFrom {
  courier = 'courier',
  marketplace = 'marketplace',
  wallet = 'wallet',
  yappi = 'yappi',
}
