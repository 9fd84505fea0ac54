import { GetLocationForMapMixion } from './get_location_for_map_mixion'

/** The place on the map where the customer picks where the whole app delivers. */
export class HomeLocationManagerCubit extends GetLocationForMapMixion {
  override async compareCachePositionWithFavoriteLocations(): Promise<void> {}
}
