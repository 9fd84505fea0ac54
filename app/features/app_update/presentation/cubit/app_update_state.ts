export class AppUpdateStateInitial {}

/** A newer version exists. */
export class AppUpdateStateSoftUpdate {
  constructor(readonly downloadUrl: string) {}
}

/** The installed version is too old to be used. */
export class AppUpdateStateForceUpdate {
  constructor(readonly downloadUrl: string) {}
}

export type AppUpdateState = AppUpdateStateInitial | AppUpdateStateSoftUpdate | AppUpdateStateForceUpdate
