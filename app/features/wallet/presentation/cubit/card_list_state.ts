import type { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import type { CardResponseModel } from '../../data/models/card_response_model'

export class CardListStateInitial {}
export class CardListStateLoading {}
export class CardListStateError {}
export class CardListStateLoaded {
  constructor(
    readonly cards: readonly CardResponseModel[],
    readonly paymentType: EnumPaymentType,
  ) {}
}

export type CardListState = CardListStateInitial | CardListStateLoading | CardListStateError | CardListStateLoaded
