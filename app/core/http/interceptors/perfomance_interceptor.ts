import type { Trace, Traces } from '@/app/core/device/traces'
import { textOf } from '@/app/core/model/value'
import { addressOf, type HttpRequest, type HttpRequestError, type HttpResponse, type Interceptor } from '../http_client'

/** Measures every request. A measurement that fails leaves its request alone. */
export class PerfomanceInterceptor implements Interceptor {
  readonly #running = new WeakMap<HttpRequest, Trace>()

  constructor(private readonly traces: Traces) {}

  async onRequest(request: HttpRequest): Promise<void> {
    await this.traces.start(addressOf(request), asHttpMethod(request.method)).then(
      (trace) => this.#running.set(request, trace),
      () => {},
    )
  }

  onResponse({ request, status }: HttpResponse): void {
    void this.#stop(request, { status })
  }

  onError({ request, cause }: HttpRequestError): Promise<void> {
    return this.#stop(request, { attributes: { error: textOf(cause) } })
  }

  async #stop(request: HttpRequest, outcome: Parameters<Trace['stop']>[0]): Promise<void> {
    const trace = this.#running.get(request)
    this.#running.delete(request)
    await trace?.stop(outcome).catch(() => {})
  }
}

const methods = ['POST', 'GET', 'DELETE', 'PUT', 'PATCH', 'OPTIONS']

/** The method as traces name it. */
function asHttpMethod(method: string): string {
  return methods.find((name) => name === method.toUpperCase()) ?? 'TRACE'
}
