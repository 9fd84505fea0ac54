import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { IURLHandlerRepository } from '../../data/repositories/url_handler_repository'
import {
  URLShortenerStateError,
  URLShortenerStateInitial,
  URLShortenerStateLoaded,
  URLShortenerStateLoading,
  type URLShortenerState,
} from './url_shortener_state'

/** The short form of a link that someone shares. */
export class URLShortenerCubit extends Cubit<URLShortenerState> {
  constructor(private readonly repository: IURLHandlerRepository) {
    super(new URLShortenerStateInitial())
  }

  async getURLShortened(url: string): Promise<void> {
    this.emit(new URLShortenerStateLoading())
    const { failure, value } = await this.repository.getURLShortened(url)
    this.emit(failure ? new URLShortenerStateError() : new URLShortenerStateLoaded(value))
  }
}

injector.registerFactory(URLShortenerCubit, (get) => new URLShortenerCubit(get(IURLHandlerRepository)))
