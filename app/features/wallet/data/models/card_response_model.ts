import { model } from '@/app/core/model/model'
import { boolean, dateTime, integer, optional, text, withDefault } from '@/app/core/model/readers'
import { EnumCardType } from '../../enums/enum_card_type'
import { utilIsDateExpired } from '../../utils/util_is_date_expired'

/** A card that the vault keeps for the customer. */
export class CardResponseModel extends model({
  /** Whether it pays the next order. The vault knows nothing of this. */
  selected: ['selected', withDefault(boolean, false)],
  id: ['_id', text],
  defaultCard: ['default_card', boolean],
  type: ['type', brandOf],
  name: ['name', text],
  lastNumbers: ['last_numbers', text],
  /** When it expires, as in "09/28". */
  ccexp: ['ccexp', text],
  month: ['month', integer],
  year: ['year', integer],
  creditCardBrand: ['credit_card_brand', text],
  /** Its masked number. */
  shortName: ['short_name', text],
  createdAt: ['created_at', dateTime],
  clientId: ['client_id', optional(text)],
  encrypted: ['encrypted', optional(text)],
}) {
  get isCardExpired(): boolean {
    return utilIsDateExpired(this.ccexp)
  }
}

function brandOf(json: unknown): EnumCardType {
  const brand = text(json)
  if (brand === 'mastercard' || brand === 'master-card') return EnumCardType.master
  return brand === 'visa' ? EnumCardType.visa : EnumCardType.others
}
