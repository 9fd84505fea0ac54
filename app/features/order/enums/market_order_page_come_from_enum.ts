/** Where an order's page was opened from. */
export enum MarketOrderPageComeFromEnum {
  home = 'home',
  others = 'others',
  profile = 'profile',
}
