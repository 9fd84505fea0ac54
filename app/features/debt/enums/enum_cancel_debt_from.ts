/** Where customers were when they set out to pay what they owe. Once all is paid, they are back there. */
export enum EnumCancelDebtFrom {
  wallet = 'wallet',
  marketCheckout = 'marketCheckout',
  courierCheckout = 'courierCheckout',
  home = 'home',
  profile = 'profile',
}
