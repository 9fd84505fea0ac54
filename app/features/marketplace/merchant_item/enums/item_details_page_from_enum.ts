/** Where the item page was opened from, which tells where its back leads. */
export enum ItemDetailsPageFromEnum {
  deeplink = 'ItemDetailsPageFromEnum.deeplink',
  other = 'ItemDetailsPageFromEnum.other',
}

/** Whoever hands something over without saying where the customer comes from has followed a link. */
export function itemOriginOf(extra: unknown): ItemDetailsPageFromEnum {
  const { deeplink, other } = ItemDetailsPageFromEnum
  return extra === undefined ? other : (Object(extra).enum ?? deeplink)
}
