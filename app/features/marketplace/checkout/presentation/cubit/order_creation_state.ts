import type { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import type { ErrorCodesModel } from '@/app/core/error/error_codes_model'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { MarketOrderModel } from '@/app/features/order/data/models/market_order_model'

export class OrderCreationStateInitial {}
export class OrderCreationStateLoading {}
export class OrderCreationStateLoaded {
  constructor(readonly order: MarketOrderModel) {}
}

/** Without funds the order was refused. Else nobody knows whether there is an order. */
export class OrderCreationStateError {
  constructor(readonly isCardWithoutFunds: boolean) {}
}
/** The backend's configuration explains the refusal. */
export class OrderCreationStateGenericErrorCode {
  constructor(
    readonly errorCodesModel: ErrorCodesModel,
    readonly merchant: MerchantModel,
  ) {}
}
export class OrderCreationStateZuviBlock {
  constructor(readonly errorCode: string) {}
}
export class OrderCreationStateZuviOutOfCoverage {}
export class OrderCreationStateMerchantCoverageError {}
export class OrderCreationStateMerchantNotAvailableNow {
  constructor(readonly errorCodes: string) {}
}

export class OrderCreationStateitemInsufficientStock {
  constructor(readonly message: string) {}
}
/** An item is sold out, or no longer exists. */
export class OrderCreationStateItemError {}
/** The backend does not know a line of the cart. */
export class OrderCreationStateItemCartNotFoundOnPayOrder {}

export class OrderCreationStatePaymentMethodNotAvailable {
  constructor(readonly paymentType: EnumPaymentType) {}
}
/** The card was refused, for the reason in these texts. */
export class OrderCreationStatePaymentErrorV3 {
  constructor(
    readonly title: string,
    readonly content: string,
  ) {}
}
export class OrderCreationStateDebtError {
  constructor(
    /** All that the customer owes. */
    readonly amount: number,
    /** What the refusal says of it. */
    readonly message: string,
    readonly isCorporate: boolean,
    readonly errorCodesModel?: ErrorCodesModel,
  ) {}
}

export class OrderCreationStateCorporateDisableWithAccountError {}
export class OrderCreationStateCorporateDisableForMarketplaceError {}
export class OrderCreationStateCorporateDisableForCourierError {}
export class OrderCreationStateCorporateInsufficientBalanceError {}

export type OrderCreationState =
  | OrderCreationStateInitial
  | OrderCreationStateLoading
  | OrderCreationStateLoaded
  | OrderCreationStateError
  | OrderCreationStateGenericErrorCode
  | OrderCreationStateZuviBlock
  | OrderCreationStateZuviOutOfCoverage
  | OrderCreationStateMerchantCoverageError
  | OrderCreationStateMerchantNotAvailableNow
  | OrderCreationStateitemInsufficientStock
  | OrderCreationStateItemError
  | OrderCreationStateItemCartNotFoundOnPayOrder
  | OrderCreationStatePaymentMethodNotAvailable
  | OrderCreationStatePaymentErrorV3
  | OrderCreationStateDebtError
  | OrderCreationStateCorporateDisableWithAccountError
  | OrderCreationStateCorporateDisableForMarketplaceError
  | OrderCreationStateCorporateDisableForCourierError
  | OrderCreationStateCorporateInsufficientBalanceError
