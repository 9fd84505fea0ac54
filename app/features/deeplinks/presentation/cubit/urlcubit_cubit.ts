import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { IURLHandlerRepository } from '../../data/repositories/url_handler_repository'
import { UrlcubitStateError, UrlcubitStateInitial, UrlcubitStateLoaded, type UrlcubitState } from './urlcubit_state'

/** The link behind the short link that was opened last. */
export class UrlcubitCubit extends Cubit<UrlcubitState> {
  constructor(private readonly repository: IURLHandlerRepository) {
    super(new UrlcubitStateInitial())
  }

  /** Resolves when the state tells the outcome. */
  async getFullUrlByShortLink(code: string): Promise<void> {
    const { failure, value } = await this.repository.getURLExpanded(code)
    this.emit(failure ? new UrlcubitStateError() : new UrlcubitStateLoaded(value))
  }
}

injector.registerLazySingleton(UrlcubitCubit, (get) => new UrlcubitCubit(get(IURLHandlerRepository)))
