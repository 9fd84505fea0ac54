import { deliveryPlace } from '@/app/core/preferences/delivery_position'
import type { Result } from '@/app/utils/calls/repository_generic_function'

interface Sent<T> {
  place: string
  answer: Promise<Result<T>>
  /** Once that has come, and if it is good. */
  value?: T
}

/**
 * A request that can be sent before a view needs its answer. That is handed out once, and only while orders still go to
 * the same place; everybody else asks anew.
 */
export class RequestAhead<T> {
  #sent: Sent<T> | undefined
  /** Where it was last sent for, also when the answer has been handed out. */
  #place = ''

  constructor(private readonly request: () => Promise<Result<T>>) {}

  /** Does nothing where it has been done already. */
  send(): void {
    const place = deliveryPlace()
    if (!place || place === this.#place) return
    this.#place = place
    const sent: Sent<T> = { place, answer: this.request() }
    this.#sent = sent
    void sent.answer.then(({ value }) => (sent.value = value))
  }

  /** What has come already, so that a view can begin with it in place of its loading look. */
  takeEarly(): T | undefined {
    const { place, value } = this.#sent ?? {}
    if (value === undefined || place !== deliveryPlace()) return undefined
    this.#sent = undefined
    return value
  }

  async take(): Promise<Result<T>> {
    const sent = this.#sent
    this.#sent = undefined
    const early = sent?.place === deliveryPlace() ? await sent?.answer : undefined
    return early && !early.failure ? early : this.request()
  }
}
