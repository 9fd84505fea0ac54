import type { HttpRequestError, HttpResponse, Interceptor } from '../http_client'

const lockCodes = ['application-technical', 'application-courier', 'application-market', 'application-market-courier']

/** Hears from any answer that the service, or a part of it, is down. */
export class AppLockInterceptor implements Interceptor {
  constructor(private readonly appLocked: (code: string) => void) {}

  onResponse(response: HttpResponse): void {
    this.#lockIfDown(response)
  }

  /** What fails because the service is down is neither refreshed nor tried again. */
  async onError(error: HttpRequestError): Promise<void> {
    if (error.response && this.#lockIfDown(error.response)) throw error
  }

  #lockIfDown({ headers }: HttpResponse): boolean {
    const code = headers.get('customer-down')?.split(',')[0] ?? ''
    const isDown = lockCodes.includes(code)
    if (isDown) this.appLocked(code)
    return isDown
  }
}
