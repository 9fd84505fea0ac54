import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record } from '@/app/core/model/value'
import { IURLHandlerRepository } from '../../data/repositories/url_handler_repository'

export class URLShortenerState extends record<{ shortUrl?: string; hasFailed: boolean }>() {}

/** The short form of a link that someone shares. */
export class URLShortenerCubit extends Cubit<URLShortenerState> {
  constructor(private readonly repository: IURLHandlerRepository) {
    super(new URLShortenerState({ hasFailed: false }))
  }

  async getURLShortened(url: string): Promise<void> {
    this.emit(new URLShortenerState({ hasFailed: false }))
    const { failure, value: shortUrl } = await this.repository.getURLShortened(url)
    this.emit(new URLShortenerState({ shortUrl, hasFailed: failure !== undefined }))
  }
}

injector.registerFactory(URLShortenerCubit, (get) => new URLShortenerCubit(get(IURLHandlerRepository)))
