/** What a saved address is to the customer. The app reads recent ones but never saves any. */
export enum EnumFavoriteLocationType {
  home = 'home',
  work = 'work',
  recent = 'recent',
  other = 'other',
}
