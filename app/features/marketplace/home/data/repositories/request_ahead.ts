import { deliveryPlace } from '@/app/core/preferences/delivery_position'
import type { Result } from '@/app/utils/calls/repository_generic_function'

/**
 * A request that can be sent before a view needs its answer. That is handed out once, and only while orders still go to
 * the same place; everybody else asks anew.
 */
export class RequestAhead<T> {
  #sent: { place: string; answer: Promise<Result<T>> } | undefined

  constructor(private readonly request: () => Promise<Result<T>>) {}

  /** Does nothing where it has been done already. */
  send(): void {
    const place = deliveryPlace()
    if (!place || place === this.#sent?.place) return
    this.#sent = { place, answer: this.request() }
  }

  async take(): Promise<Result<T>> {
    const sent = this.#sent
    this.#sent = undefined
    const early = sent?.place === deliveryPlace() ? await sent?.answer : undefined
    return early && !early.failure ? early : this.request()
  }
}
