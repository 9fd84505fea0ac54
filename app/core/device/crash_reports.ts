export interface CrashReports {
  setEnabled(isEnabled: boolean): Promise<void>
  /** Records an error that does not end the app. `details` are lines that help to find its cause. */
  record(error: unknown, reason: string, stack?: string, details?: string): Promise<void>
  /** Whose errors these are. */
  setUser(id: string): Promise<void>
  /** A value that accompanies every later record. */
  setKey(key: string, value: string | number): Promise<void>
}

export class BrowserCrashReports implements CrashReports {
  isEnabled = false
  user = ''
  readonly keys: Record<string, string | number> = {}
  readonly records: { error: string; reason: string; stack?: string; details?: string }[] = []

  async setEnabled(isEnabled: boolean): Promise<void> {
    this.isEnabled = isEnabled
  }

  async record(error: unknown, reason: string, stack?: string, details?: string): Promise<void> {
    this.records.push({ error: String(error), reason, stack, details })
    console.error(error, reason)
  }

  async setUser(id: string): Promise<void> {
    this.user = id
  }

  async setKey(key: string, value: string | number): Promise<void> {
    this.keys[key] = value
  }
}
