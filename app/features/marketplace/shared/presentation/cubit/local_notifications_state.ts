export interface LocalNotification {
  message: string
  body?: string
  backgroundColor?: string
}

export class LocalNotificationsStateInitial {}
export class LocalNotificationsStateShowNotification {
  constructor(readonly notification: LocalNotification) {}
}

export type LocalNotificationsState = LocalNotificationsStateInitial | LocalNotificationsStateShowNotification
