import { injector } from '@/app/core/DI/service_locator'
import { LocalDateTime } from '@/app/core/model/local_date_time'
import { dateTime } from '@/app/core/model/readers'
import { preferences } from '@/app/core/preferences/preferences'

export abstract class IAppUpdateLocalSource {
  /** Whether the customer may be asked today. */
  abstract checkDateAppUpdate(): boolean
  /** The customer has been asked. */
  abstract storeDateAppUpdate(): void
}

export class AppUpdateLocalSource implements IAppUpdateLocalSource {
  checkDateAppUpdate(): boolean {
    const { dateAppUpdate } = preferences
    if (!dateAppUpdate) return true
    const isNewDay = startOfDay(new Date()) > startOfDay(dateTime(dateAppUpdate))
    if (isNewDay) this.storeDateAppUpdate()
    return isNewDay
  }

  storeDateAppUpdate(): void {
    void preferences.set({ dateAppUpdate: new LocalDateTime(Date.now()).toJSON().replace('T', ' ') })
  }
}

const startOfDay = (date: Date) => new Date(date).setHours(0, 0, 0, 0)

injector.registerLazySingleton(IAppUpdateLocalSource, () => new AppUpdateLocalSource())
