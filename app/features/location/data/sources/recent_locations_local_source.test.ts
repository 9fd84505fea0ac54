import { expect, test } from 'vitest'
import { MemoryDatabase } from '@/app/core/local_database/memory_database'
import { EnumFavoriteLocationType } from '@/app/features/profile/enums/enum_favorite_location_type'
import { RecentAddress } from '../models/recent_address'
import { ZuviLatLng } from '../models/zuvi_lat_lng'
import { RecentLocationsLocalSource } from './recent_locations_local_source'

test('a place that is chosen again, or one right beside it, stays one row', async () => {
  const database = new MemoryDatabase()
  const source = new RecentLocationsLocalSource(database)
  const add = (name: string, latitude: number, longitude: number) => {
    const position = new ZuviLatLng({ latitude, longitude })
    return source.addRecentLocation(
      new RecentAddress({ name, address: name, position, type: EnumFavoriteLocationType.home }),
    )
  }
  await add('first', 8.98095, -79.5205)
  await add('near', 8.98, -79.52)
  await add('far', 8.982, -79.52)
  expect(await database.execute('SELECT name, lat, type FROM recent_locations')).toEqual([
    { name: 'near', lat: 8.98, type: 'other' },
    { name: 'far', lat: 8.982, type: 'other' },
  ])
})
