import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import { IURLHandlerRemoteSource } from '../sources/url_handler_remote_source'

/** Makes links short, and whole again. */
export abstract class IURLHandlerRepository {
  abstract getURLExpanded(code: string): Promise<Result<string>>
  abstract getURLShortened(url: string): Promise<Result<string>>
}

export class URLHandlerRepositoryImpl implements IURLHandlerRepository {
  constructor(private readonly remoteSource: IURLHandlerRemoteSource) {}

  getURLExpanded(code: string): Promise<Result<string>> {
    return repositoryGenericFunction(() => this.remoteSource.getURLExpanded(code))
  }

  getURLShortened(url: string): Promise<Result<string>> {
    return repositoryGenericFunction(() => this.remoteSource.getURLShortened(url))
  }
}

injector.registerLazySingleton(
  IURLHandlerRepository,
  (get) => new URLHandlerRepositoryImpl(get(IURLHandlerRemoteSource)),
)
