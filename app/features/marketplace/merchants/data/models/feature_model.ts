import { model } from '@/app/core/model/model'
import { boolean, integer, readableOf, optional, text, withDefault } from '@/app/core/model/readers'
import { orderBy } from '@/app/utils/lists/order_by'
import { MerchantModel } from './merchant_model'

/** The look of a section. */
export class CardSettings extends model({
  /** May hold HTML. */
  title: ['title', withDefault(text, '')],
  iconColor: ['icon_color', withDefault(text, '#000000')],
  backgroundColor: ['background_color', withDefault(text, '#FFFFFF')],
  isHighlight: ['is_highlight', withDefault(boolean, false)],
}) {}

export class FeatureModelSettings extends model({ card: ['card', optional(CardSettings)] }) {}

/** A section of merchants that the Home tab features. */
export class FeatureModel extends model({
  /** The id of a business type, or that of the promotions. */
  businessTypeId: ['_id', optional(text)],
  order: ['order', withDefault(integer, 9999)],
  merchants: ['merchants', readableOf(MerchantModel)],
  settings: ['settings', optional(FeatureModelSettings)],
  name: ['name', withDefault(text, '')],
}) {}

/** Only the enabled ones, the closed behind all others. */
export function sortMerchants(merchants: readonly MerchantModel[]): readonly MerchantModel[] {
  return merchants
    .filter(({ enabled }) => enabled)
    .map((merchant) => (merchant.isClosed ? merchant.copyWith({ order: (merchant.order ?? 999) + 9000 }) : merchant))
    .toSorted(orderBy(({ order = 999 }) => order))
}
