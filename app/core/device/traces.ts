/** Measures how long requests take. */
export interface Traces {
  start(url: string, method: string): Promise<Trace>
}

export interface Trace {
  stop(outcome: { status?: number; attributes?: Record<string, string> }): Promise<void>
}

/** Draws the requests into the timeline of the developer tools. */
export class BrowserTraces implements Traces {
  async start(url: string, method: string): Promise<Trace> {
    const start = performance.now()
    return {
      stop: async (detail) => void performance.measure(`${method} ${url}`, { start, detail }),
    }
  }
}
