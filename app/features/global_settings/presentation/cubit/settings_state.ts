export class SettingsStateInitial {}
export class SettingsStateLoading {}
export class SettingsStateLoaded {}
export class SettingsStateError {}

export type SettingsState = SettingsStateInitial | SettingsStateLoading | SettingsStateLoaded | SettingsStateError
