import { createContext } from 'react'
import { StateHolder } from '@/app/core/cubit/cubit'

const glideMs = 250

/** Where a sliding panel stands: 0 is low, 1 is high. */
export class WeSlidePositionController extends StateHolder<number> {
  #frame = 0

  constructor(position = 0) {
    super(position)
  }

  get position(): number {
    return this.state
  }

  moveTo(position: number): void {
    cancelAnimationFrame(this.#frame)
    this.emit(position)
  }

  /** Gets there in one smooth movement, unless something else moves the panel meanwhile. */
  glideTo(position: number): void {
    if (matchMedia('(prefers-reduced-motion: reduce)').matches) return this.moveTo(position)
    const from = this.position
    const start = performance.now()
    const step = (now: number) => {
      const time = Math.min(1, Math.max(0, now - start) / glideMs)
      this.moveTo(from + (1 - (1 - time) ** 3) * (position - from))
      if (time < 1) this.#frame = requestAnimationFrame(step)
    }
    cancelAnimationFrame(this.#frame)
    this.#frame = requestAnimationFrame(step)
  }
}

/** The panel that a view lies in. */
export const PanelContext = createContext<WeSlidePositionController | undefined>(undefined)
