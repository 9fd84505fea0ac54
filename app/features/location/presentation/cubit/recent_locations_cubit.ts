import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'

export class RecentLocationsStateInitial {}

/** Stands for the recent places until something shows them. */
export class RecentLocationsCubit extends Cubit<RecentLocationsStateInitial> {
  constructor() {
    super(new RecentLocationsStateInitial())
  }
}

injector.registerLazySingleton(RecentLocationsCubit, () => new RecentLocationsCubit())
