import { createRoot, type ErrorInfo } from 'react-dom/client'
import { AppWidget } from './app_widget'
import { device } from './core/device/device'
import { recordUncaught } from './core/error/record_uncaught'
import { preferences } from './core/preferences/preferences'
import { setupDependencies } from './setup_dependencies'

/** Brings the app up. Whatever fails in it from here on, and that nothing else catches, is recorded and ends nothing. */
export async function initializeApp(): Promise<void> {
  addEventListener('error', ({ error, message }) => recordUncaught(error ?? message))
  addEventListener('unhandledrejection', ({ reason }) => recordUncaught(reason))

  setupDependencies()
  await preferences.init()
  void device.analytics.logEvent('zuvi_app_load')
  await device.crashReports.setEnabled(true)

  const root = document.getElementById('app') ?? document.body
  createRoot(root, { onCaughtError: recordDrawing, onUncaughtError: recordDrawing }).render(<AppWidget />)
}

/** Takes what fails while views are drawn. */
function recordDrawing(error: unknown, { componentStack }: ErrorInfo): void {
  void device.crashReports.record(String(error), 'while drawing', Object(error).stack, componentStack)
}
