import type { MerchantModel } from '../../data/models/merchant_model'

class PromotionsStateWithList {
  constructor(
    readonly merchants: readonly MerchantModel[],
    readonly hasReachedMax: boolean,
  ) {}
}

export class PromotionsStateInitial {}
export class PromotionsStateLoaded extends PromotionsStateWithList {}
/** The list stays while its next page comes. */
export class PromotionsStateLoadingPagination extends PromotionsStateWithList {}
export class PromotionsStateError {}

export type PromotionsState =
  | PromotionsStateInitial
  | PromotionsStateLoaded
  | PromotionsStateLoadingPagination
  | PromotionsStateError
