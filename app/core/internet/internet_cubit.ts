import { Cubit } from '@/app/core/cubit/cubit'
import type { Connectivity } from '@/app/core/device/connectivity'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { InternetState } from './internet_state'

/** Whether the phone is online, for as long as the app runs. */
export class InternetCubit extends Cubit<InternetState> {
  constructor(private readonly connectivity: Connectivity) {
    super(new InternetState({ hasConnection: true, checkConnection: true, showWidget: true }))
    connectivity.listen((hasConnection) => {
      // A check that still runs must not undo what is known now.
      this.newest()
      this.emit(new InternetState({ hasConnection, checkConnection: false, showWidget: !hasConnection }))
    })
  }

  /** A request found no network. The banner appears once the phone is known to be offline. */
  showWidget(): void {
    this.emit(this.state.copyWith({ showWidget: true }))
  }

  async changeState(): Promise<void> {
    const isNewest = this.newest()
    const hasConnection = await this.hasConnection()
    if (isNewest()) this.emit(new InternetState({ hasConnection, checkConnection: false, showWidget: true }))
  }

  hasConnection(): Promise<boolean> {
    return this.connectivity.check()
  }
}

injector.registerLazySingleton(InternetCubit, () => new InternetCubit(device.connectivity))
