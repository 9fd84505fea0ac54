import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { wait } from '@/app/utils/time/wait'
import {
  LocalNotificationsStateInitial,
  LocalNotificationsStateShowNotification,
  type LocalNotification,
  type LocalNotificationsState,
} from './local_notifications_state'

/** Takes the confirmations of all features to the home page, which shows them. */
export class LocalNotificationsCubit extends Cubit<LocalNotificationsState> {
  constructor() {
    super(new LocalNotificationsStateInitial())
  }

  async showNotification(notification: LocalNotification): Promise<void> {
    this.emit(new LocalNotificationsStateShowNotification(notification))
    await wait(250)
    this.emit(new LocalNotificationsStateInitial())
  }
}

injector.registerLazySingleton(LocalNotificationsCubit, () => new LocalNotificationsCubit())
