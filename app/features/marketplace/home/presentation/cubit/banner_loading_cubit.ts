import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record } from '@/app/core/model/value'

export class BannerLoadingState extends record<{ isLoading: boolean }>() {}

/** Lets one banner of the whole app work at a time. */
export class BannerLoadingCubit extends Cubit<BannerLoadingState> {
  constructor() {
    super(new BannerLoadingState({ isLoading: false }))
  }

  changeState(isLoading: boolean): void {
    this.emit(new BannerLoadingState({ isLoading }))
  }
}

injector.registerLazySingleton(BannerLoadingCubit, () => new BannerLoadingCubit())
