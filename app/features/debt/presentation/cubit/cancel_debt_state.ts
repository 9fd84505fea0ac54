import type { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'

export class CancelDebtStateInitial {}
export class CancelDebtStateLoading {
  constructor(
    /** Only what is owed from before is being paid. */
    readonly isV2Payment: boolean,
  ) {}
}
export class CancelDebtStateLoaded {
  constructor(
    readonly amount: number,
    /** Nothing more is owed: customers can go on with what they were doing. */
    readonly returnToOrigin: boolean,
  ) {}
}
export class CancelDebtStateError {}
export class CancelDebtStateDebtAlreadyPay {
  constructor(readonly amount: number) {}
}
export class CancelDebtStateDebtParciallyPaid {
  constructor(
    readonly pendingDebt: number,
    readonly paidDebt: number,
  ) {}
}
/** The card was refused, or has expired. Another may do. */
export class CancelDebtStateDebtPaymentError {
  constructor(
    readonly title: string,
    readonly content: string,
    readonly retryWithCard: (card: CardResponseModel) => void,
  ) {}
}

export type CancelDebtState =
  | CancelDebtStateInitial
  | CancelDebtStateLoading
  | CancelDebtStateLoaded
  | CancelDebtStateError
  | CancelDebtStateDebtAlreadyPay
  | CancelDebtStateDebtParciallyPaid
  | CancelDebtStateDebtPaymentError
