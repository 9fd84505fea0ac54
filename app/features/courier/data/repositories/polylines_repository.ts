import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { PolyLinesResponse } from '../models/poly_lines_response'
import { IPolyLinesRemote } from '../sources/google_poly_lines_remote'

type Arguments = Parameters<IPolyLinesRemote['getPolylinesRemote']>

export abstract class IPolylinesRepository {
  abstract getPolylinesRemote(...route: Arguments): Promise<Result<PolyLinesResponse>>
}

export class PolylinesRepositoryImpl implements IPolylinesRepository {
  constructor(private readonly remote: IPolyLinesRemote) {}

  getPolylinesRemote(...route: Arguments): Promise<Result<PolyLinesResponse>> {
    return repositoryGenericFunction(() => this.remote.getPolylinesRemote(...route))
  }
}

injector.registerLazySingleton(IPolylinesRepository, (get) => new PolylinesRepositoryImpl(get(IPolyLinesRemote)))
