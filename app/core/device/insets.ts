import './insets.css'

/**
 * How much of each edge the phone's own bars cover. Styles read the same as `--inset-top` and so on, which is cheaper
 * and follows by itself.
 */
export interface Insets {
  readonly top: number
  readonly right: number
  readonly bottom: number
  readonly left: number
}

export class BrowserInsets implements Insets {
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

  set(insets: Partial<Insets>): void {
    for (const [edge, size] of Object.entries(insets)) {
      document.documentElement.style.setProperty(`--inset-${edge}`, `${size}px`)
    }
  }

  #read(edge: keyof Insets): number {
    return parseFloat(getComputedStyle(document.documentElement).getPropertyValue(`--inset-${edge}`)) || 0
  }
}
