import { model } from '@/app/core/model/model'
import { boolean, text } from '@/app/core/model/readers'
import { record } from '@/app/core/model/value'
import { CardRequestModel } from '../../data/models/card_request_model'
import type { CardResponseModel } from '../../data/models/card_response_model'
import type { EnumCardType } from '../../enums/enum_card_type'
import { UtilsCardsValidate } from '../../utils/utils_cards_validate'

/** What stands in the fields of the card form. Number and code are kept nowhere else. */
export class CardPayment extends model({
  name: [undefined, text],
  /** Its digits, or the masked number of a saved card. */
  number: [undefined, text, 'secret'],
  /** As in "09/28". */
  expiry: [undefined, text],
  /** Masked while it is the saved one. */
  cvv: [undefined, text, 'secret'],
  isDefaultCard: [undefined, boolean],
}) {}

interface Form {
  paymentCard: CardPayment
  /** The card that is being edited, and how it stood in the form at first. */
  saved?: { card: CardResponseModel; fields: CardPayment }
}

export class WalletFormState extends record<Form>() {
  /** Tells what is wrong with what the customer has written; saved values are good. */
  get errorName(): string | undefined {
    return this.hasChanged('name') ? UtilsCardsValidate.validateCardName(this.paymentCard.name) : undefined
  }
  get errorCardNum(): string | undefined {
    return this.saved ? undefined : UtilsCardsValidate.validateCardNum(this.paymentCard.number)
  }
  get errorDate(): string | undefined {
    const mustBeRight = this.hasChanged('expiry') || this.saved?.card.isCardExpired
    return mustBeRight ? UtilsCardsValidate.validateDate(this.paymentCard.expiry) : undefined
  }
  get errorCCV(): string | undefined {
    return UtilsCardsValidate.validateCVV(this.paymentCard.cvv)
  }

  get type(): EnumCardType {
    return this.saved?.card.type ?? UtilsCardsValidate.getCardTypeFrmNumber(this.paymentCard.number)
  }

  get isButtonEnabled(): boolean {
    const isWrong = this.errorName ?? this.errorCardNum ?? this.errorDate ?? this.errorCCV
    return !isWrong && !this.paymentCard.equals(this.saved?.fields)
  }

  get request(): CardRequestModel {
    const { name, number, expiry, cvv } = this.paymentCard
    return new CardRequestModel({ ccnumber: number, cvv, ccexp: expiry, name: name.trim(), cardType: 'credit' })
  }

  private hasChanged(field: 'name' | 'expiry'): boolean {
    return this.paymentCard[field] !== this.saved?.fields[field]
  }
}
