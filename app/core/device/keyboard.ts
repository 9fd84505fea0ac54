import { BrowserObservable, type Observable } from './observable'

/** The height of the keyboard, 0 while it is closed. Styles read the same as `--keyboard-height`. */
export type Keyboard = Observable<number>

export class BrowserKeyboard extends BrowserObservable<number> implements Keyboard {
  constructor() {
    super(0)
    const viewport = globalThis.visualViewport
    viewport?.addEventListener('resize', () => {
      // Zooming makes the viewport smaller, too.
      if (viewport.scale === 1) this.set(Math.max(0, Math.round(innerHeight - viewport.height)))
    })
  }

  override set(height: number): void {
    document.documentElement.style.setProperty('--keyboard-height', `${height}px`)
    super.set(height)
  }
}
