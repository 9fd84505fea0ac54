import { model } from '@/app/core/model/model'
import { text } from '@/app/core/model/readers'

/** What the customer has typed of a card. It leaves the phone only encrypted. */
export class CardRequestModel extends model({
  ccnumber: ['ccnumber', text, 'secret'],
  cvv: ['cvv', text, 'secret'],
  ccexp: ['ccexp', text, 'secret'],
  name: ['name', text],
  cardType: ['card_type', text],
}) {}
