import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'

interface LocalNotification {
  readonly message: string
  readonly body?: string
  readonly backgroundColor?: string
}

/** Takes the confirmations of all features to the home page, which shows them. */
export class LocalNotificationsCubit extends Cubit<LocalNotification | undefined> {
  constructor() {
    super(undefined)
  }

  showNotification(notification: LocalNotification): void {
    this.emit(notification)
  }
}

injector.registerLazySingleton(LocalNotificationsCubit, () => new LocalNotificationsCubit())
