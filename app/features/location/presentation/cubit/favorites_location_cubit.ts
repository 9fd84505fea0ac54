import { injector } from '@/app/core/DI/service_locator'
import { ILocationRepository } from '../../data/repositories/location_repository'
import { GetLocationForMapMixion } from './get_location_for_map_mixion'
import { LocationManagerCubit } from './location_manager_cubit'
import type { SavingOptions } from './location_mixin'

/** The place of a saved address that is being added or edited. */
export class FavoritesLocationCubit extends GetLocationForMapMixion {
  /** Customers wait for whatever is read here. */
  override started = true

  /** Where the app delivers may now have a saved address, or another one. */
  override async compareCachePositionWithFavoriteLocations({
    shouldGetFare,
  }: Pick<SavingOptions, 'shouldGetFare'> = {}): Promise<void> {
    void this.locationManager.compareCachePositionWithFavoriteLocations({ shouldGetFare })
  }
}

injector.registerLazySingleton(
  FavoritesLocationCubit,
  (get) => new FavoritesLocationCubit(get(ILocationRepository), get(LocationManagerCubit)),
)
