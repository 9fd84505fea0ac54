import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient } from '@/app/core/http/http_client'
import { listOf } from '@/app/core/model/readers'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { LinkModel, ShortLinkModel } from '../models/link_model'

export abstract class IURLHandlerRemoteSource {
  /** The link behind the short link that ends in this code. */
  abstract getURLExpanded(code: string): Promise<string>
  abstract getURLShortened(url: string): Promise<string>
}

export class URLHandlerRemoteSource implements IURLHandlerRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getURLExpanded(code: string): Promise<string> {
    return serviceGenericFunction(async () => {
      const filter = JSON.stringify({ where: [{ external_id: code }] })
      const { data } = await this.httpClient.send({ url: AppEndpoints.urlShortener, query: { filter } })
      const [link] = listOf(LinkModel)(data)
      if (!link) throw new RangeError('No link has this code')
      return link.url
    }, 'GET_FULL_URL_FROM_DEEPLINK')
  }

  getURLShortened(url: string): Promise<string> {
    return serviceGenericFunction(async () => {
      const { data } = await this.httpClient.send({ method: 'POST', url: AppEndpoints.urlShortener, body: { url } })
      return ShortLinkModel.fromJson(data).shortUrl
    }, 'URL_SHORTENER')
  }
}

injector.registerLazySingleton(IURLHandlerRemoteSource, (get) => new URLHandlerRemoteSource(get(HttpClient)))
