import { device } from '@/app/core/device/device'
import type { InternetCubit } from '@/app/core/internet/internet_cubit'

const shortestMs = 1000
const longestMs = 5 * 60_000

/**
 * The pauses before new attempts at what has to succeed in the end, each twice as long as the one before. While the phone
 * is offline none ends; it does at once when the network is back or the customer returns to the app.
 */
export class GrowingPauses {
  #count = 0
  #end = () => {}

  constructor(private readonly internet: Pick<InternetCubit, 'state' | 'listen'>) {
    let wasOnline = internet.state.hasConnection
    internet.listen(({ hasConnection }) => {
      if (hasConnection && !wasOnline) this.restart()
      wasOnline = hasConnection
    })
    device.lifecycle.listen((state) => {
      if (state === 'resumed' && internet.state.hasConnection) this.restart()
    })
  }

  /** Ends the present pause; the next will be a short one. */
  restart(): void {
    this.#count = 0
    this.#end()
  }

  next(): Promise<void> {
    const pauseMs = Math.min(shortestMs * 2 ** this.#count++, longestMs)
    return new Promise((resolve) => {
      this.#end = resolve
      setTimeout(() => {
        if (this.internet.state.hasConnection) resolve()
      }, pauseMs)
    })
  }
}
