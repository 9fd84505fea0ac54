export interface DeviceRequest {
  method: string
  url: string
  headers: Record<string, string>
  body?: object | FormData
  /** For connecting and sending, and once more for receiving the answer. */
  timeoutMs: number
}

export interface DeviceAnswer {
  status: number
  statusMessage: string
  headers: Headers
  /** The decoded JSON, or the text of any other body. */
  data: unknown
}

/** The ways to servers. */
export interface Requests {
  /** Gives any answer. Without one it throws, and what it throws is named "TimeoutError" when the time has run out. */
  send(request: DeviceRequest): Promise<DeviceAnswer>
  /** Gives a file of the web, or throws. */
  download(url: string): Promise<Blob>
}

/** How long a file may take until it counts as lost. */
export const longestDownloadMs = 30_000

export class BrowserRequests implements Requests {
  async send({ method, url, headers, body, timeoutMs }: DeviceRequest): Promise<DeviceAnswer> {
    const sent = new Headers(headers)
    if (body instanceof FormData) sent.delete('Content-Type') // the browser sets it, with the parts' boundary

    const timeout = new AbortController()
    const start = () =>
      setTimeout(() => timeout.abort(new DOMException('No answer in time', 'TimeoutError')), timeoutMs)
    let timer = start()
    try {
      const answer = await fetch(url, {
        method,
        headers: sent,
        body: body instanceof FormData ? body : JSON.stringify(body),
        signal: timeout.signal,
      })
      clearTimeout(timer)
      timer = start()
      const data = decode(await answer.text())
      return { status: answer.status, statusMessage: answer.statusText, headers: answer.headers, data }
    } finally {
      clearTimeout(timer)
    }
  }

  async download(url: string): Promise<Blob> {
    const answer = await fetch(url, { signal: AbortSignal.timeout(longestDownloadMs) })
    if (!answer.ok) throw new Error(`No file: ${answer.status}`)
    return answer.blob()
  }
}

export function decode(body: string): unknown {
  try {
    return JSON.parse(body)
  } catch {
    return body
  }
}
