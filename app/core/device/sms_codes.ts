/** The codes that text messages bring. */
export interface SmsCodes {
  /** What a message must name for the phone to show it to this app; empty where the phone wants nothing. */
  getAppSignature(): Promise<string>
  /** Waits for messages and calls back with their codes, until the returned function is called. */
  listen(listener: (code: string) => void): () => void
}

interface OneTimeCode {
  code: string
}

/** Reads the codes that the browser offers, and those that a test says have arrived. */
export class BrowserSmsCodes implements SmsCodes {
  readonly #listeners = new Set<(code: string) => void>()

  async getAppSignature(): Promise<string> {
    return ''
  }

  listen(listener: (code: string) => void): () => void {
    this.#listeners.add(listener)
    const end = new AbortController()
    if ('OTPCredential' in window) {
      const request = { otp: { transport: ['sms'] }, signal: end.signal }
      navigator.credentials.get(request).then(
        (credential) => credential && listener((credential as unknown as OneTimeCode).code),
        () => {}, // refused, or nobody waits any more
      )
    }
    return () => {
      this.#listeners.delete(listener)
      end.abort()
    }
  }

  receive(message: string): void {
    const code = /\d{4,6}/.exec(message)?.[0]
    if (code) for (const listener of this.#listeners) listener(code)
  }
}
