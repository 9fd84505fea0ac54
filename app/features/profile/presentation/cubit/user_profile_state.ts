import type { CustomerUserModel } from '../../data/models/customer_user_model'

export class UserProfileStateInitial {}
export class UserProfileStateLoading {}
export class UserProfileStateLogout {}

/** A customer is signed in. The flags tell who has asked, so that only they act on the answer. */
export class UserProfileStateUserCheck {
  constructor(
    readonly user: CustomerUserModel,
    readonly fromListener = false,
    readonly fromDetailOrder = false,
    readonly fromBankAccount = false,
  ) {}
}

/** The check has failed; the customer of an earlier one may still be known. */
export class UserProfileStateErrorCheckUser {
  constructor(
    readonly user: CustomerUserModel | undefined,
    readonly fromBankAccountOrDetailOrder: boolean,
  ) {}
}

export type UserProfileState =
  | UserProfileStateInitial
  | UserProfileStateLoading
  | UserProfileStateLogout
  | UserProfileStateUserCheck
  | UserProfileStateErrorCheckUser

/** The customer whom a state shows, also when the last check has failed. */
export function userOf(state: UserProfileState): CustomerUserModel | undefined {
  return 'user' in state ? state.user : undefined
}
