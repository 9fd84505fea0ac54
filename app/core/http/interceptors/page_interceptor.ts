import { HttpRequestError, type HttpResponse, type Interceptor } from '../http_client'

/** The backend never answers with a page of HTML: a hotel's network does, or a notice of works. Its answer is lost. */
export class PageInterceptor implements Interceptor {
  onResponse({ request, data }: HttpResponse): void {
    if (typeof data === 'string' && data.trimStart().startsWith('<')) throw new HttpRequestError('connection', request)
  }
}
