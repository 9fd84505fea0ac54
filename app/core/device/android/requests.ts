import { CapacitorHttp, registerPlugin, type HttpResponse } from '@capacitor/core'
import { decode, longestDownloadMs, type DeviceAnswer, type DeviceRequest, type Requests } from '../requests'

/** Our own, in `ChangesPlugin.java`. */
interface ChangesPlugin {
  send(request: {
    method: string
    url: string
    headers: Record<string, string>
    body: string
    timeoutMs: number
  }): Promise<HttpResponse>
}

const changes = registerPlugin<ChangesPlugin>('Changes')

/** Sends as apps do, so that no server has to allow the web view's origin. */
export class AndroidRequests implements Requests {
  async send({ method, url, headers, body, timeoutMs }: DeviceRequest): Promise<DeviceAnswer> {
    const request = { method, url: new URL(url, location.href).href, headers }
    const { status, data, ...answer } = await answered(
      method === 'GET'
        ? CapacitorHttp.request({ ...request, connectTimeout: timeoutMs, readTimeout: timeoutMs })
        : changes.send({ ...request, ...(await written(headers, body)), timeoutMs }),
    )
    const headersOfAnswer = new Headers(answer.headers)
    return { status, statusMessage: '', headers: headersOfAnswer, data: typeof data === 'string' ? decode(data) : data }
  }

  async download(url: string): Promise<Blob> {
    const request = { method: 'GET', url: new URL(url, location.href).href, responseType: 'blob' } as const
    const { status, headers, data } = await answered(
      CapacitorHttp.request({ ...request, connectTimeout: longestDownloadMs, readTimeout: longestDownloadMs }),
    )
    if (status !== 200) throw new Error(`No file: ${status}`)
    const type = new Headers(headers).get('Content-Type') ?? ''
    return new Blob([Uint8Array.from(atob(data), (byte) => byte.charCodeAt(0))], { type })
  }
}

async function answered(answer: Promise<HttpResponse>): Promise<HttpResponse> {
  try {
    return await answer
  } catch (error) {
    const { code, message } = Object(error)
    throw code === 'SocketTimeoutException' ? new DOMException(message, 'TimeoutError') : error
  }
}

/** The body as it goes over the line. The browser writes forms, and tells where their parts begin. */
async function written(headers: Record<string, string>, body: DeviceRequest['body']) {
  const isForm = body instanceof FormData
  const sent = new Response(isForm ? body : JSON.stringify(body))
  const type = isForm ? sent.headers.get('Content-Type')! : 'application/json'
  return { headers: { ...headers, 'Content-Type': type }, body: await base64Of(await sent.blob()) }
}

/** The bytes as text, as the phone's plugins take them. */
export async function base64Of(file: Blob): Promise<string> {
  const reader = new FileReader()
  await new Promise((resolve, reject) => {
    reader.onload = resolve
    reader.onerror = reject
    reader.readAsDataURL(file)
  })
  return String(reader.result).split(',')[1] ?? ''
}
