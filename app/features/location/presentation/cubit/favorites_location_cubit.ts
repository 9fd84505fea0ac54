import { GetLocationForMapMixion } from './get_location_for_map_mixion'
import type { SavingOptions } from './location_mixin'

/** The place of a saved address that is being added or edited. */
export class FavoritesLocationCubit extends GetLocationForMapMixion {
  /** Where the app delivers may now have a saved address, or another one. */
  override async compareCachePositionWithFavoriteLocations({
    shouldGetFare,
  }: Pick<SavingOptions, 'shouldGetFare'> = {}): Promise<void> {
    void this.locationManager.compareCachePositionWithFavoriteLocations({ shouldGetFare })
  }
}
