const timeoutMs = 10_000
const pauseMs = 10_000
/** The phone tells of a new network a little before that carries anything. */
const settlingMs = 500

export interface Connectivity {
  /** Whether the network really answers. Never fails. */
  check(): Promise<boolean>
  /** Checks from now on and calls back with each result, since others may have checked in between. */
  listen(listener: (isConnected: boolean) => void): () => void
}

/** Asks an address that every working network reaches. */
export class BrowserConnectivity implements Connectivity {
  constructor(private readonly address: string) {}

  async check(): Promise<boolean> {
    const signal = AbortSignal.timeout(timeoutMs)
    return fetch(this.address, { method: 'HEAD', mode: 'no-cors', cache: 'no-store', signal }).then(
      () => true,
      () => false,
    )
  }

  listen(listener: (isConnected: boolean) => void): () => void {
    const end = new AbortController()
    let timer: ReturnType<typeof setTimeout> | undefined

    const checkIn = (delayMs: number) => {
      clearTimeout(timer)
      const own = (timer = setTimeout(() => void follow(), delayMs))
      const follow = async () => {
        const isConnected = await this.check()
        if (timer !== own) return // the network has changed meanwhile
        listener(isConnected)
        checkIn(pauseMs)
      }
    }
    checkIn(0)
    for (const event of ['online', 'offline']) {
      globalThis.window?.addEventListener(event, () => checkIn(settlingMs), { signal: end.signal })
    }

    return () => {
      end.abort()
      clearTimeout(timer)
      timer = undefined
    }
  }
}
