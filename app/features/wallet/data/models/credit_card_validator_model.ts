import { model } from '@/app/core/model/model'
import { mapOf, optional, text } from '@/app/core/model/readers'

/** For each brand of cards, the regular expressions that its whole numbers, and their beginnings, match. */
export class CreditCardValidatorModel extends model({
  creditCardValidators: ['credit_card_validators', optional(mapOf(text))],
  creditCardIconValidators: ['credit_card_icon_validators', optional(mapOf(text))],
}) {}
