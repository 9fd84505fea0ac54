import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { wait } from '@/app/utils/time/wait'

export type LoadingBtnState = 'ready' | 'busy' | 'done'

/** The short busy cycle that the buttons of the app's message cards share. */
export class LoadingBtnCubit extends Cubit<LoadingBtnState> {
  constructor() {
    super('ready')
  }

  /** The next card has opened. */
  setInitial(): void {
    this.newest()
    this.emit('ready')
  }

  async executeLoading(): Promise<void> {
    const isNewest = this.newest()
    this.emit('busy')
    await wait(1300)
    if (isNewest()) this.emit('done')
  }
}

injector.registerLazySingleton(LoadingBtnCubit, () => new LoadingBtnCubit())
