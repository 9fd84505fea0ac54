import { Cubit } from '@/app/core/cubit/cubit'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { NotificationsRepository } from '@/app/core/notification_handler/notifications_repository'
import { preferences } from '@/app/core/preferences/preferences'
import { UserLocalSource } from '@/app/core/session/user_local_source'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { HomeStart } from '@/app/features/marketplace/home/data/repositories/home_start'
import { wait } from '@/app/utils/time/wait'

/** How long a slow refresh of the session may hold up the start. */
const longestWaitMs = 3000

/** Decides where the app goes from its splash. */
export class SplashCubit extends Cubit<'initial' | 'first_time' | 'marketplace'> {
  #stopListening = () => {}

  constructor(
    private readonly userLocalSource: UserLocalSource,
    private readonly notifications: NotificationsRepository,
    private readonly locationManager: LocationManagerCubit,
    private readonly homeStart: HomeStart,
  ) {
    super('initial')
  }

  async checkUserLogged(): Promise<void> {
    // Whatever comes of it: without new tokens the session stays as it was.
    await Promise.race([this.userLocalSource.refreshToken(), wait(longestWaitMs)])
    this.homeStart.send()
    this.#stopListening = this.locationManager.listen(() => this.homeStart.send())
    void this.#askPermissions()
    const { isFirstTime } = preferences
    if (isFirstTime) void preferences.set({ isFirstTime: false })
    this.emit(isFirstTime ? 'first_time' : 'marketplace')
  }

  override close(): void {
    this.#stopListening()
    super.close()
  }

  /** One question after the other; the app goes on meanwhile. */
  async #askPermissions(): Promise<void> {
    await device.pushMessages.requestPermission()
    void this.notifications.initNotifications()
    void this.locationManager.init()
  }
}

injector.registerFactory(
  SplashCubit,
  (get) =>
    new SplashCubit(get(UserLocalSource), get(NotificationsRepository), get(LocationManagerCubit), get(HomeStart)),
)
