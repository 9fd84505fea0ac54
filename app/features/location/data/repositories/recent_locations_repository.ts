import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { RecentAddress } from '../models/recent_address'
import { IRecentLocationsLocalSource } from '../sources/recent_locations_local_source'

/** The places that the customer has chosen in the search, kept on the phone. */
export abstract class IRecentLocationsRepository {
  abstract addRecentLocation(recent: RecentAddress): Promise<Result<void>>
}

export class RecentLocationsRepositoryImpl implements IRecentLocationsRepository {
  constructor(private readonly localSource: IRecentLocationsLocalSource) {}

  addRecentLocation(recent: RecentAddress): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.localSource.addRecentLocation(recent))
  }
}

injector.registerLazySingleton(
  IRecentLocationsRepository,
  (get) => new RecentLocationsRepositoryImpl(get(IRecentLocationsLocalSource)),
)
