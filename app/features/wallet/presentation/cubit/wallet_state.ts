import type { CardResponseModel } from '../../data/models/card_response_model'

export class WalletStateInitial {}
export class WalletStateLoading {}
/** A card has been added, or changed; only the new one is known. */
export class WalletStateLoaded {
  constructor(readonly card?: CardResponseModel) {}
}
export class WalletStateError {
  constructor(
    /** The card was not refused: it may work in a moment. */
    readonly isGeneric: boolean,
    /** Adding or changing a card has failed, otherwise deleting one. */
    readonly fromForm: boolean,
  ) {}
}
export class WalletStateCardDuplicatedError {}
export class WalletStateDeleteCard {}
export class WalletStateHasOrderInProgressError {}
/** The card stays while this much is owed. */
export class WalletStateDebtError {
  constructor(readonly amount: number) {}
}

export type WalletState =
  | WalletStateInitial
  | WalletStateLoading
  | WalletStateLoaded
  | WalletStateError
  | WalletStateCardDuplicatedError
  | WalletStateDeleteCard
  | WalletStateHasOrderInProgressError
  | WalletStateDebtError
