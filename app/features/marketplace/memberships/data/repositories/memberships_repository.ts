import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { MembershipsListModel } from '../models/memberships_list_model'
import { IMembershipsRemoteSource } from '../sources/memberships_remote_source'

export abstract class IMembershipsRepository {
  abstract getMerchantsIdsWithMembership(): Promise<Result<MembershipsListModel>>
}

export class MembershipsRepositoryImpl implements IMembershipsRepository {
  constructor(private readonly remoteSource: IMembershipsRemoteSource) {}

  getMerchantsIdsWithMembership(): Promise<Result<MembershipsListModel>> {
    return repositoryGenericFunction(() => this.remoteSource.getMerchantsIdsWithMembership())
  }
}

injector.registerLazySingleton(
  IMembershipsRepository,
  (get) => new MembershipsRepositoryImpl(get(IMembershipsRemoteSource)),
)
