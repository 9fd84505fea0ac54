/** Values that outlive the app's run. Once open, it reads at once, from a copy in memory. */
export abstract class KeyValueStore {
  #values: Map<string, unknown> | undefined

  /** Gives everything that is kept, as it was saved. */
  protected abstract load(): Promise<Iterable<[key: string, text: string]>>
  protected abstract save(key: string, text: string | undefined): Promise<void>

  /** Never fails: what is damaged counts as absent, and stays where it is until its key is written again. */
  async open(): Promise<void> {
    const values = new Map<string, unknown>()
    for (const [key, text] of await this.load().catch(() => [])) {
      try {
        values.set(key, JSON.parse(text))
      } catch {}
    }
    this.#values = values
  }

  read(key: string): unknown {
    return this.#opened.get(key)
  }

  /** Writes a value, or removes it when there is none. Reads see it at once; gives whether it will be kept. */
  async write(key: string, value: string | number | boolean | undefined): Promise<boolean> {
    if (value === undefined) this.#opened.delete(key)
    else this.#opened.set(key, value)
    try {
      await this.save(key, value === undefined ? undefined : JSON.stringify(value))
      return true
    } catch {
      return false
    }
  }

  get #opened(): Map<string, unknown> {
    if (!this.#values) throw new Error('The store is not open')
    return this.#values
  }
}

export class BrowserStore extends KeyValueStore {
  constructor(private readonly prefix: string) {
    super()
  }

  protected async load(): Promise<Iterable<[string, string]>> {
    const { prefix } = this
    const entries = Object.entries<string>(localStorage).filter(([key]) => key.startsWith(prefix))
    return entries.map(([key, text]) => [key.slice(prefix.length), text])
  }

  protected async save(key: string, text: string | undefined): Promise<void> {
    if (text === undefined) localStorage.removeItem(this.prefix + key)
    else localStorage.setItem(this.prefix + key, text)
  }
}
