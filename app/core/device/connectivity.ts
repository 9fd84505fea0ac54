const timeoutMs = 10_000
const pauseMs = 10_000

export interface Connectivity {
  /** Whether the network really answers. Never fails. */
  check(): Promise<boolean>
  /** Checks from now on and calls back with the first result, then whenever it changes. */
  listen(listener: (isConnected: boolean) => void): () => void
}

/** Asks an address that any network with internet reaches. */
export class BrowserConnectivity implements Connectivity {
  constructor(private readonly address: string) {}

  async check(): Promise<boolean> {
    if (!navigator.onLine) return false
    const request = {
      method: 'HEAD',
      mode: 'no-cors',
      cache: 'no-store',
      signal: AbortSignal.timeout(timeoutMs),
    } as const
    return fetch(this.address, request).then(
      () => true,
      () => false,
    )
  }

  listen(listener: (isConnected: boolean) => void): () => void {
    let timer: ReturnType<typeof setTimeout>
    let last: boolean | undefined
    let isOver = false
    const follow = async () => {
      const isConnected = await this.check()
      if (isOver) return
      if (isConnected !== last) listener((last = isConnected))
      timer = setTimeout(() => void follow(), pauseMs)
    }
    void follow()
    return () => {
      isOver = true
      clearTimeout(timer)
    }
  }
}
