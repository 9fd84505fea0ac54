import { AppLogger } from '@/app/core/logger/zuvi_logger'
import { preferences } from '@/app/core/preferences/preferences'
import type { UserLocalSource } from '@/app/core/session/user_local_source'
import type { HttpClient, HttpRequestError, HttpResponse, Interceptor } from '../http_client'

/** Renews the access of a customer whom the backend no longer knows, then tries once more. */
export class RenewalInterceptor implements Interceptor {
  constructor(private readonly userLocalSource: UserLocalSource) {}

  async onError({ request, response }: HttpRequestError, client: HttpClient): Promise<HttpResponse | void> {
    const { message } = Object(response?.data)
    if (response?.status !== 500 || typeof message !== 'string' || !message.includes("User doesn't exist.")) return
    if (preferences.isGuest) return

    AppLogger.error('The backend does not know the customer')
    const { failure } = await this.userLocalSource.userNotFoundJWT()
    if (!failure) return client.resend(request, this)
  }
}
