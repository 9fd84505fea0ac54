import './insets.css'

/**
 * How much of each edge the phone's own bars cover. Styles read the same as `--inset-top` and so on, which is cheaper
 * and follows by itself.
 */
export interface Insets {
  /** Calls back whenever they have changed. */
  readonly listen: (listener: () => void) => () => void
  readonly top: number
  readonly right: number
  readonly bottom: number
  readonly left: number
}

type Edge = 'top' | 'right' | 'bottom' | 'left'

export class BrowserInsets implements Insets {
  /** Reading them from the page costs a drawing view much more than all else that it does. */
  readonly #known = new Map<Edge, number>()
  readonly #listeners = new Set<() => void>()

  constructor() {
    globalThis.window?.addEventListener('resize', () => this.#change())
    const { body } = globalThis.document ?? {}
    if (!body) return
    // Phones tell the size of their bars only after the first look, and without a resize.
    const bars = body.appendChild(document.createElement('div'))
    bars.className = 'bars'
    new ResizeObserver(() => this.#change()).observe(bars)
  }

  readonly listen = (listener: () => void) => {
    this.#listeners.add(listener)
    return () => void this.#listeners.delete(listener)
  }

  get top(): number {
    return this.#read('top')
  }
  get right(): number {
    return this.#read('right')
  }
  get bottom(): number {
    return this.#read('bottom')
  }
  get left(): number {
    return this.#read('left')
  }

  set(insets: Partial<Record<Edge, number>>): void {
    for (const [edge, size] of Object.entries(insets)) {
      document.documentElement.style.setProperty(`--inset-${edge}`, `${size}px`)
    }
    this.#change()
  }

  #change(): void {
    this.#known.clear()
    for (const listener of this.#listeners) listener()
  }

  #read(edge: Edge): number {
    let size = this.#known.get(edge)
    if (size === undefined) {
      size = parseFloat(getComputedStyle(document.documentElement).getPropertyValue(`--inset-${edge}`)) || 0
      this.#known.set(edge, size)
    }
    return size
  }
}
