export class UserProfileCorporateStateInitial {}
export class UserProfileCorporateStateLoading {}
export class UserProfileCorporateStateLoaded {}
export class UserProfileCorporateStateError {}

export type UserProfileCorporateState =
  | UserProfileCorporateStateInitial
  | UserProfileCorporateStateLoading
  | UserProfileCorporateStateLoaded
  | UserProfileCorporateStateError
