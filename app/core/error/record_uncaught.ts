import { device } from '@/app/core/device/device'
import { HttpRequestError } from '@/app/core/http/http_client'
import { textOf } from '@/app/core/model/value'

/** Records what nobody has caught. The app runs on. */
export function recordUncaught(error: unknown): void {
  const { constructor, stack } = Object(error)
  const type = constructor.name
  if (error instanceof HttpRequestError) {
    const reason = { error, type, reason: error.response?.data, from_method: 'ZONED GUARDED' }
    void device.crashReports.record('Non-Caught Error - ZONED GUARDED', textOf(reason), stack)
  } else {
    const reason = { error, reason: error, type, from_method: 'ZONED GUARDED' }
    void device.crashReports.record(error, textOf(reason), stack)
  }
}
