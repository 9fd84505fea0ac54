import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import { IDeleteUserRemoteSource } from '../sources/delete_user_remote_source'

export abstract class IDeleteUserRepository {
  abstract getReasonsForDeletingUser(): Promise<Result<readonly string[]>>
  abstract deleteUser(userId: string, reason: string): Promise<Result<void>>
}

export class DeleteUserRepositoryImpl implements IDeleteUserRepository {
  constructor(private readonly remoteSource: IDeleteUserRemoteSource) {}

  getReasonsForDeletingUser(): Promise<Result<readonly string[]>> {
    return repositoryGenericFunction(() => this.remoteSource.getReasonsForDeletingUser())
  }

  deleteUser(userId: string, reason: string): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.remoteSource.deleteUser(userId, reason))
  }
}

injector.registerLazySingleton(
  IDeleteUserRepository,
  (get) => new DeleteUserRepositoryImpl(get(IDeleteUserRemoteSource)),
)
