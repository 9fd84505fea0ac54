export class UrlcubitStateInitial {}
export class UrlcubitStateLoaded {
  constructor(readonly url: string) {}
}
export class UrlcubitStateError {}

export type UrlcubitState = UrlcubitStateInitial | UrlcubitStateLoaded | UrlcubitStateError
