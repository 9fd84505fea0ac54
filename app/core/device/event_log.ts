export type EventParameters = Record<string, string | number | null | undefined>

/** A service that counts what customers do. */
export interface EventLog {
  logEvent(name: string, parameters?: EventParameters): Promise<void>
}

export class BrowserEventLog implements EventLog {
  readonly events: { name: string; parameters: EventParameters }[] = []

  async logEvent(name: string, parameters: EventParameters = {}): Promise<void> {
    this.events.push({ name, parameters })
  }
}
