import type { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { record } from '@/app/core/model/value'
import type { CardResponseModel } from '../../data/models/card_response_model'

interface Fields {
  status: 'initial' | 'loading' | 'loaded' | 'failed'
  /** As last loaded, the oldest first. */
  cards?: readonly CardResponseModel[]
  paymentType: EnumPaymentType
}

/** The customer's cards, and what the next order is paid with. */
export class CardListState extends record<Fields>() {
  /** While they are loaded anew, those of before show. */
  get isShown(): boolean {
    return this.status === 'loaded' || (this.status === 'loading' && this.cards !== undefined)
  }

  /** The marked one. None pays with Yappy. */
  get selectedCard(): CardResponseModel | undefined {
    return this.cards?.find(({ selected }) => selected)
  }

  get defaultCard(): CardResponseModel | undefined {
    return this.cards?.findLast(({ defaultCard }) => defaultCard)
  }
}
