import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { AppLockModel } from '../models/app_lock_model'
import { AppLockRemoteSource } from '../sources/app_lock_remote_source'

export class AppLockRepositoryImpl {
  constructor(private readonly remoteSource: AppLockRemoteSource) {}

  checkIfAppisDown(): Promise<Result<AppLockModel>> {
    return repositoryGenericFunction(() => this.remoteSource.checkIfAppisDown())
  }
}

injector.registerLazySingleton(AppLockRepositoryImpl, (get) => new AppLockRepositoryImpl(get(AppLockRemoteSource)))
