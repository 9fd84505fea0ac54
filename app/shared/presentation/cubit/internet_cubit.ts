import { Cubit } from '@/app/core/cubit/cubit'
import type { Connectivity } from '@/app/core/device/connectivity'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { InternetState } from './internet_state'

/** Whether the phone is online, for as long as the app runs. */
export class InternetCubit extends Cubit<InternetState> {
  #lastCheck = 0
  #lastAnswered = 0

  constructor(private readonly connectivity: Connectivity) {
    super(new InternetState({ hasConnection: true, checkConnection: true, showWidget: true }))
    connectivity.listen((hasConnection) => this.#answer(++this.#lastCheck, hasConnection, !hasConnection))
  }

  /** A request found no network. The banner appears once the phone is known to be offline. */
  showWidget(): void {
    this.emit(this.state.copyWith({ showWidget: true }))
  }

  async changeState(): Promise<void> {
    const check = ++this.#lastCheck
    this.#answer(check, await this.hasConnection(), true)
  }

  hasConnection(): Promise<boolean> {
    return this.connectivity.check()
  }

  /** A slow check must not undo what a later one has found. */
  #answer(check: number, hasConnection: boolean, showWidget: boolean): void {
    if (check < this.#lastAnswered) return
    this.#lastAnswered = check
    this.emit(new InternetState({ hasConnection, checkConnection: false, showWidget }))
  }
}

injector.registerLazySingleton(InternetCubit, () => new InternetCubit(device.connectivity))
