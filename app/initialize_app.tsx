import { createRoot, type ErrorInfo } from 'react-dom/client'
import { AppWidget } from './app_widget'
import { setupDependencies } from './core/DI/setup_dependencies'
import { device } from './core/device/device'
import { HttpRequestError } from './core/http/http_client'
import { textOf } from './core/model/value'
import { preferences } from './core/preferences/preferences'

/** Brings the app up. Whatever fails in it from here on, and that nothing else catches, is recorded and ends nothing. */
export async function initializeApp(): Promise<void> {
  addEventListener('error', ({ error }) => recordUncaught(error))
  addEventListener('unhandledrejection', ({ reason }) => recordUncaught(reason))

  setupDependencies()
  await preferences.init()
  void device.analytics.logEvent('zuvi_app_load')
  await device.crashReports.setEnabled(true)

  const root = document.getElementById('app') ?? document.body
  createRoot(root, { onCaughtError: recordDrawing, onUncaughtError: recordDrawing }).render(<AppWidget />)
}

function recordUncaught(error: unknown): void {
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

/** Takes what fails while views are drawn. */
function recordDrawing(error: unknown, { componentStack }: ErrorInfo): void {
  void device.crashReports.record(String(error), 'while drawing', Object(error).stack, componentStack)
}
