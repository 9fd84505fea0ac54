const timeoutMs = 10_000
const pauseMs = 10_000

export interface Connectivity {
  /** Whether the network really answers. Never fails. */
  check(): Promise<boolean>
  /** Checks from now on and calls back with the first result, then whenever it changes. */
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
    let timer: ReturnType<typeof setTimeout>
    let last: boolean | undefined

    const follow = async () => {
      const isConnected = await this.check()
      if (end.signal.aborted) return
      if (isConnected !== last) listener((last = isConnected))
      clearTimeout(timer)
      timer = setTimeout(() => void follow(), pauseMs)
    }
    void follow()
    // The phone often knows before the next check is due.
    for (const event of ['online', 'offline']) {
      globalThis.window?.addEventListener(event, () => void follow(), { signal: end.signal })
    }

    return () => {
      end.abort()
      clearTimeout(timer)
    }
  }
}
