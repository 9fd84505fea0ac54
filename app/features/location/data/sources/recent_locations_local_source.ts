import { injector } from '@/app/core/DI/service_locator'
import { AppLocalDatabase } from '@/app/core/local_database/app_local_database'
import { EnumFavoriteLocationType } from '@/app/features/profile/enums/enum_favorite_location_type'
import type { RecentAddress } from '../models/recent_address'

export abstract class IRecentLocationsLocalSource {
  abstract addRecentLocation(recent: RecentAddress): Promise<void>
}

/** Two places closer to each other than this, in degrees, are one. */
const near = 0.001

export class RecentLocationsLocalSource implements IRecentLocationsLocalSource {
  constructor(private readonly database: AppLocalDatabase) {}

  async addRecentLocation({ name, address, position: { latitude, longitude } }: RecentAddress): Promise<void> {
    await this.database.transaction(async (execute) => {
      const [same] = await execute(
        'SELECT id FROM recent_locations WHERE abs(lat - ?) < ? AND abs(lng - ?) < ? ORDER BY id LIMIT 1',
        [latitude, near, longitude, near],
      )
      const values = [name, address, latitude, longitude, EnumFavoriteLocationType.other]
      await (same
        ? execute('UPDATE recent_locations SET name = ?, address = ?, lat = ?, lng = ?, type = ? WHERE id = ?', [
            ...values,
            same['id']!,
          ])
        : execute('INSERT INTO recent_locations(name, address, lat, lng, type) VALUES(?, ?, ?, ?, ?)', values))
    })
  }
}

injector.registerLazySingleton(
  IRecentLocationsLocalSource,
  (get) => new RecentLocationsLocalSource(get(AppLocalDatabase)),
)
