/** Where the pages to choose a place were opened from, which decides what the choice leads to. */
export enum LocationPageFromEnum {
  /** To add or edit a saved address. */
  favorites = 'LocationPageFromEnum.favorites',
  /** To add the address to which an order goes. */
  marketCheckout = 'LocationPageFromEnum.marketCheckout',
  /** To choose where the whole app delivers. */
  home = 'LocationPageFromEnum.home',
}
