import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record } from '@/app/core/model/value'
import { IURLHandlerRepository } from '../../data/repositories/url_handler_repository'

export class URLShortenerState extends record<{ shortUrl?: string }>() {}

/** The short form of a link that someone shares, if there is one. */
export class URLShortenerCubit extends Cubit<URLShortenerState> {
  constructor(private readonly repository: IURLHandlerRepository) {
    super(new URLShortenerState({}))
  }

  /** Resolves when the state tells the outcome. */
  async getURLShortened(url: string): Promise<void> {
    const { value: shortUrl } = await this.repository.getURLShortened(url)
    this.emit(new URLShortenerState({ shortUrl }))
  }
}

injector.registerFactory(URLShortenerCubit, (get) => new URLShortenerCubit(get(IURLHandlerRepository)))
