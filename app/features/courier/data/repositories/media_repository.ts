import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import { IMediaRemoteSource } from '../sources/media_remote_source'

export abstract class IMediaRepository {
  abstract uploadImage(photo: File): Promise<Result<string>>
  abstract getImage(address: string): Promise<Result<File>>
}

export class MediaRepositoryImpl implements IMediaRepository {
  constructor(private readonly remoteSource: IMediaRemoteSource) {}

  uploadImage(photo: File): Promise<Result<string>> {
    return repositoryGenericFunction(() => this.remoteSource.uploadImage(photo))
  }

  getImage(address: string): Promise<Result<File>> {
    return repositoryGenericFunction(() => this.remoteSource.getImage(address))
  }
}

injector.registerLazySingleton(IMediaRepository, (get) => new MediaRepositoryImpl(get(IMediaRemoteSource)))
