import { injector } from '@/app/core/DI/service_locator'
import type { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import { IBannersRemoteSource } from '../sources/banners_remote_source'

export abstract class IBannersRepository {
  abstract getBannersByCategoryId(categoryId: string): Promise<Result<readonly Banners[]>>
  /** A list of that one banner. */
  abstract getBannerById(id: string): Promise<Result<readonly Banners[]>>
}

export class BannersRepository implements IBannersRepository {
  constructor(private readonly remoteSource: IBannersRemoteSource) {}

  getBannersByCategoryId(categoryId: string): Promise<Result<readonly Banners[]>> {
    return repositoryGenericFunction(() => this.remoteSource.getBannersByCategory(categoryId))
  }

  getBannerById(id: string): Promise<Result<readonly Banners[]>> {
    return repositoryGenericFunction(() => this.remoteSource.getBannerById(id))
  }
}

injector.registerLazySingleton(IBannersRepository, (get) => new BannersRepository(get(IBannersRemoteSource)))
