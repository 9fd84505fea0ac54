import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { wait } from '@/app/utils/time/wait'
import {
  LoadingBtnStateInitial,
  LoadingBtnStateLoaded,
  LoadingBtnStateLoading,
  type LoadingBtnState,
} from './loading_btn_state'

/** The short busy cycle that the buttons of the app's message cards share. */
export class LoadingBtnCubit extends Cubit<LoadingBtnState> {
  constructor() {
    super(new LoadingBtnStateInitial())
  }

  setInitial(): void {
    this.emit(new LoadingBtnStateInitial())
  }

  async executeLoading(): Promise<void> {
    const loading = new LoadingBtnStateLoading()
    this.emit(loading)
    await wait(1300)
    // The next card may have opened.
    if (this.state === loading) this.emit(new LoadingBtnStateLoaded())
  }
}

injector.registerLazySingleton(LoadingBtnCubit, () => new LoadingBtnCubit())
