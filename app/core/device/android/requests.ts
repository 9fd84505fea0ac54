import { CapacitorHttp, type HttpOptions } from '@capacitor/core'
import { decode, type DeviceAnswer, type DeviceRequest, type Requests } from '../requests'

/** Sends as apps do, so that no server has to allow the web view's origin. */
export class AndroidRequests implements Requests {
  async send({ method, url, headers, body, timeoutMs }: DeviceRequest): Promise<DeviceAnswer> {
    const isForm = body instanceof FormData
    const { status, data, ...answer } = await request({
      method,
      url,
      // Without a type, the phone sends no body.
      headers: isForm
        ? { ...headers, 'Content-Type': 'multipart/form-data' }
        : { 'Content-Type': 'application/json', ...headers },
      data: isForm ? await partsOf(body) : body && JSON.stringify(body),
      dataType: isForm ? 'formData' : undefined,
      connectTimeout: timeoutMs,
      readTimeout: timeoutMs,
    })
    const headersOfAnswer = new Headers(answer.headers)
    return { status, statusMessage: '', headers: headersOfAnswer, data: typeof data === 'string' ? decode(data) : data }
  }

  async download(url: string): Promise<Blob> {
    const { status, headers, data } = await request({ method: 'GET', url, responseType: 'blob' })
    if (status !== 200) throw new Error(`No file: ${status}`)
    const type = new Headers(headers).get('Content-Type') ?? ''
    return new Blob([Uint8Array.from(atob(data), (byte) => byte.charCodeAt(0))], { type })
  }
}

async function request({ url, ...options }: HttpOptions) {
  try {
    return await CapacitorHttp.request({ ...options, url: new URL(url, location.href).href })
  } catch (error) {
    const { code, message } = Object(error)
    throw code === 'SocketTimeoutException' ? new DOMException(message, 'TimeoutError') : error
  }
}

/** The form in which the plugin takes files. */
function partsOf(form: FormData): Promise<object[]> {
  return Promise.all(
    Array.from(form, async ([key, value]) => {
      if (typeof value === 'string') return { key, value, type: 'string' }
      return { key, value: await base64Of(value), type: 'base64File', contentType: value.type, fileName: value.name }
    }),
  )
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
