export class LoadingBtnStateInitial {}
export class LoadingBtnStateLoading {}
export class LoadingBtnStateLoaded {}
export class LoadingBtnStateError {}

export type LoadingBtnState =
  | LoadingBtnStateInitial
  | LoadingBtnStateLoading
  | LoadingBtnStateLoaded
  | LoadingBtnStateError
