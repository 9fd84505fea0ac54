import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record } from '@/app/core/model/value'
import { IURLHandlerRepository } from '../../data/repositories/url_handler_repository'

export class UrlcubitState extends record<{ url?: string }>() {}

/** The link behind the short link that was opened last, if it could be found. */
export class UrlcubitCubit extends Cubit<UrlcubitState> {
  constructor(private readonly repository: IURLHandlerRepository) {
    super(new UrlcubitState({}))
  }

  /** Resolves when the state tells the outcome. */
  async getFullUrlByShortLink(code: string): Promise<void> {
    const { value: url } = await this.repository.getURLExpanded(code)
    this.emit(new UrlcubitState({ url }))
  }
}

injector.registerLazySingleton(UrlcubitCubit, (get) => new UrlcubitCubit(get(IURLHandlerRepository)))
