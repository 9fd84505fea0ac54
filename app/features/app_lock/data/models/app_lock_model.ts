import { model } from '@/app/core/model/model'
import { boolean, memberOf, optional, text } from '@/app/core/model/readers'

export enum StatusAppLock {
  enabled = 'enabled',
  disabled = 'disabled',
}

/** Whether the backend is down, and for whom. */
export class AppLockModel extends model({
  status: ['status', memberOf(StatusAppLock, StatusAppLock.disabled)],
  errorCode: ['errorCode', optional(text)],
  enabled: ['enabled', optional(boolean)],
}) {}
