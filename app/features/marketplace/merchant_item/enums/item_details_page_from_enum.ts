/** Where the item page was opened from, which tells where its back leads. */
export enum ItemDetailsPageFromEnum {
  deeplink = 'ItemDetailsPageFromEnum.deeplink',
  other = 'ItemDetailsPageFromEnum.other',
}
