import { injector } from '@/app/core/DI/service_locator'
import { ILocationRepository } from '../../data/repositories/location_repository'
import { GetLocationForMapMixion } from './get_location_for_map_mixion'
import { LocationManagerCubit } from './location_manager_cubit'

/** The place on the map where the customer picks where the whole app delivers. */
export class HomeLocationManagerCubit extends GetLocationForMapMixion {
  override async compareCachePositionWithFavoriteLocations(): Promise<void> {}
}

injector.registerLazySingleton(
  HomeLocationManagerCubit,
  (get) => new HomeLocationManagerCubit(get(ILocationRepository), get(LocationManagerCubit)),
)
