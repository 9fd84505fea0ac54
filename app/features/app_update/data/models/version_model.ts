import { model } from '@/app/core/model/model'
import { optional, text } from '@/app/core/model/readers'

export class Device extends model({
  package: ['package', text],
  /** The newest version, and the oldest that may still be used. */
  currentVersion: ['current_version', text],
  minVersion: ['min_version', text],
  downloadUrl: ['download_url', text],
}) {}

export class Platforms extends model({
  android: ['android', optional(Device)],
  ios: ['ios', optional(Device)],
}) {}

export class MessageVersion extends model({ platforms: ['platforms', Platforms] }) {}

/** The versions of the app that the backend knows of. */
export class VersionModel extends model({ message: ['message', MessageVersion] }) {}
