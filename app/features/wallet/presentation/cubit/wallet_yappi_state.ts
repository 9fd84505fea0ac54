export class WalletYappiStateInitial {}
export class WalletYappiStateLoading {}
export class WalletYappiStateLoaded {}
export class WalletYappiStateError {}
/** The customer has an account already. */
export class WalletYappiStateErrorDuplicatedCard {}

export type WalletYappiState =
  | WalletYappiStateInitial
  | WalletYappiStateLoading
  | WalletYappiStateLoaded
  | WalletYappiStateError
  | WalletYappiStateErrorDuplicatedCard
