import { BrowserObservable, type Observable } from './observable'

/** Resumed while the customer sees the app, paused while the phone lets nothing run, detached when it ends. */
type LifecycleState = 'resumed' | 'hidden' | 'paused' | 'detached'
export type Lifecycle = Observable<LifecycleState>

export class BrowserLifecycle extends BrowserObservable<LifecycleState> implements Lifecycle {
  constructor() {
    super('resumed')
    globalThis.document?.addEventListener('visibilitychange', () => {
      if (document.visibilityState === 'visible') this.set('resumed')
      else if (this.state === 'resumed') this.set('hidden')
    })
    globalThis.document?.addEventListener('freeze', () => this.set('paused'))
    globalThis.window?.addEventListener('pagehide', () => this.set('detached'))
  }
}
