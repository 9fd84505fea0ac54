import type { FirebaseAnalyticsPlugin } from '@capacitor-firebase/analytics'
import type { FirebaseCrashlyticsPlugin, StackFrame } from '@capacitor-firebase/crashlytics'
import type { FirebasePerformancePlugin } from '@capacitor-firebase/performance'
import { registerPlugin } from '@capacitor/core'
import type { CrashReports } from '../crash_reports'
import type { EventLog, EventParameters } from '../event_log'
import type { Trace, Traces } from '../traces'

const crashlytics = registerPlugin<FirebaseCrashlyticsPlugin>('FirebaseCrashlytics')
const analytics = registerPlugin<FirebaseAnalyticsPlugin>('FirebaseAnalytics')
const performance = registerPlugin<FirebasePerformancePlugin>('FirebasePerformance')
/** Our own, in `AdvertisingPlugin.java`. */
const advertising = registerPlugin<{ logEvent(event: object): Promise<void> }>('Advertising')

/** Where the owner's project is missing every call fails, and the app goes on without reports. */
const tell = (call: Promise<unknown>): Promise<void> =>
  call.then(
    () => {},
    () => {},
  )

export class AndroidCrashReports implements CrashReports {
  setEnabled(enabled: boolean): Promise<void> {
    return tell(crashlytics.setEnabled({ enabled }))
  }

  async record(error: unknown, reason: string, stack?: string, details = ''): Promise<void> {
    await tell(crashlytics.log({ message: `${reason}\n${details}` }))
    await tell(crashlytics.recordException({ message: String(error), stacktrace: framesOf(stack) }))
  }

  setUser(userId: string): Promise<void> {
    return tell(crashlytics.setUserId({ userId }))
  }

  setKey(key: string, value: string | number): Promise<void> {
    return tell(crashlytics.setCustomKey({ key, value, type: typeof value === 'number' ? 'double' : 'string' }))
  }
}

function framesOf(stack = ''): StackFrame[] {
  const calls = stack.matchAll(/at (?:(.+?) \()?(.+?):(\d+):\d+\)?$/gm)
  return Array.from(calls, ([, functionName = '', fileName, line]) => ({
    functionName,
    fileName,
    lineNumber: Number(line),
  }))
}

export class AndroidAnalytics implements EventLog {
  logEvent(name: string, parameters: EventParameters = {}): Promise<void> {
    return tell(analytics.logEvent({ name, params: filled(parameters) }))
  }
}

export class AndroidAdvertising implements EventLog {
  logEvent(name: string, parameters: EventParameters = {}): Promise<void> {
    return tell(advertising.logEvent({ name, parameters: filled(parameters) }))
  }
}

/** The plugin loses everything behind an empty value. */
function filled(parameters: EventParameters): Record<string, string | number> {
  return Object.fromEntries(
    Object.entries(parameters).filter((entry): entry is [string, string | number] => entry[1] != null),
  )
}

const longestName = 100
/** Every order and every shop would have a name of its own. */
const ids = /\/(?!v\d\/)[^/]*\d[^/]*/g

export class AndroidTraces implements Traces {
  /** The phone measures one of a name at a time. */
  readonly #running = new Set<string>()

  async start(url: string, method: string): Promise<Trace> {
    const pattern = new URL(url, location.href).pathname.replace(ids, '/:id')
    const traceName = `${method} ${pattern}`.slice(0, longestName)
    if (this.#running.has(traceName)) return { stop: async () => {} }
    this.#running.add(traceName)
    await tell(performance.startTrace({ traceName }))
    return {
      stop: async ({ status, attributes = {} }) => {
        const known = status === undefined ? attributes : { ...attributes, status: `${status}` }
        for (const [attribute, value] of Object.entries(known)) {
          await tell(performance.putAttribute({ traceName, attribute, value }))
        }
        await tell(performance.stopTrace({ traceName }))
        this.#running.delete(traceName)
      },
    }
  }
}
