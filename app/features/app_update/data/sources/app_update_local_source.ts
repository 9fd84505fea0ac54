import { LocalDateTime } from '@/app/core/model/local_date_time'
import { dateTime } from '@/app/core/model/readers'
import type { Preferences } from '@/app/core/preferences/preferences'

export abstract class IAppUpdateLocalSource {
  /** Whether the customer may be asked today. */
  abstract checkDateAppUpdate(): boolean
  /** The customer has been asked. */
  abstract storeDateAppUpdate(): void
}

export class AppUpdateLocalSource implements IAppUpdateLocalSource {
  constructor(private readonly preferences: Preferences) {}

  checkDateAppUpdate(): boolean {
    const { dateAppUpdate } = this.preferences
    if (!dateAppUpdate) return true
    const isNewDay = startOfDay(new Date()) > startOfDay(dateTime(dateAppUpdate))
    if (isNewDay) this.storeDateAppUpdate()
    return isNewDay
  }

  storeDateAppUpdate(): void {
    void this.preferences.set({ dateAppUpdate: new LocalDateTime().toJSON().replace('T', ' ') })
  }
}

const startOfDay = (date: Date) => new Date(date).setHours(0, 0, 0, 0)
