import type { ErrorCodesModel } from '@/app/core/error/error_codes_model'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { MarketFareModel } from '../../data/models/market_fare_model'

export class MarketcheckoutfareStateInitial {}
export class MarketcheckoutfareStateLoading {}
export class MarketcheckoutfareStateLoaded {
  constructor(readonly marketFare: MarketFareModel) {}
}

/** Nobody knows why there is no fare. */
export class MarketcheckoutfareStateError {}
/** The backend's configuration explains why. */
export class MarketcheckoutfareStateGenericErrorCode {
  constructor(
    readonly errorCodesModel: ErrorCodesModel,
    readonly merchant: MerchantModel,
  ) {}
}
export class MarketcheckoutfareStateUserBlock {
  constructor(readonly errorCode: string) {}
}
export class MarketcheckoutfareStateMerchantNotAcceptingOrdersNow {}
export class MarketcheckoutfareStateMerchantOutOfCoverage {
  constructor(
    /** The customer has just chosen the place that is too far. */
    readonly fromCheckoutLocationListener: boolean,
  ) {}
}

export class MarketcheckoutfareStateItemInsufficientStock {
  constructor(readonly message: string) {}
}
export class MarketcheckoutfareStateItemOutOfStockError {}
export class MarketcheckoutfareStateItemDoesntExistError {}
/** The backend does not know a line of the cart. */
export class MarketcheckoutfareStateItemCartNotFoundOnPayOrder {}

export class MarketcheckoutfareStateCorporateDisableWithAccountError {}
export class MarketcheckoutfareStateCorporateDisableForMarketplaceError {}
export class MarketcheckoutfareStateCorporateDisableForCourierError {}
export class MarketcheckoutfareStateCorporateInsufficientBalanceError {}

export type MarketcheckoutfareState =
  | MarketcheckoutfareStateInitial
  | MarketcheckoutfareStateLoading
  | MarketcheckoutfareStateLoaded
  | MarketcheckoutfareStateError
  | MarketcheckoutfareStateGenericErrorCode
  | MarketcheckoutfareStateUserBlock
  | MarketcheckoutfareStateMerchantNotAcceptingOrdersNow
  | MarketcheckoutfareStateMerchantOutOfCoverage
  | MarketcheckoutfareStateItemInsufficientStock
  | MarketcheckoutfareStateItemOutOfStockError
  | MarketcheckoutfareStateItemDoesntExistError
  | MarketcheckoutfareStateItemCartNotFoundOnPayOrder
  | MarketcheckoutfareStateCorporateDisableWithAccountError
  | MarketcheckoutfareStateCorporateDisableForMarketplaceError
  | MarketcheckoutfareStateCorporateDisableForCourierError
  | MarketcheckoutfareStateCorporateInsufficientBalanceError
