export class VersionStateInitial {}
export class VersionStateLoaded {
  constructor(readonly version: string) {}
}

export type VersionState = VersionStateInitial | VersionStateLoaded
