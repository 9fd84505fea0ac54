import { settings } from '@/app/core/constanst/app_environment'
import { BrowserConnectivity, type Connectivity } from './connectivity'
import { BrowserCrashReports, type CrashReports } from './crash_reports'
import { BrowserEventLog, type EventLog } from './event_log'
import { BrowserInformation, type Information } from './information'
import { BrowserInsets, type Insets } from './insets'
import { BrowserStore, type KeyValueStore } from './key_value_store'
import { BrowserKeyboard, type Keyboard } from './keyboard'
import { BrowserLifecycle, type Lifecycle } from './lifecycle'
import { BrowserLinks, type Links } from './links'
import { BrowserLocation, type Location } from './location'
import { BrowserPhotos, type Photos } from './photos'
import { BrowserPushMessages, type PushMessages } from './push_messages'
import { BrowserRequests, type Requests } from './requests'
import { BrowserSharing, type Sharing } from './sharing'
import { BrowserSmsCodes, type SmsCodes } from './sms_codes'
import { BrowserSystemBars, type SystemBars } from './system_bars'
import { BrowserTraces, type Traces } from './traces'
import { BrowserWebViews, type WebViews } from './web_views'

/** Everything that the app wants of the phone it runs on. */
export interface Device {
  readonly store: KeyValueStore
  /** For what nobody else may read. */
  readonly secureStore: KeyValueStore
  readonly information: Information
  readonly lifecycle: Lifecycle
  readonly connectivity: Connectivity
  readonly requests: Requests
  readonly links: Links
  readonly location: Location
  readonly sharing: Sharing
  readonly photos: Photos
  readonly crashReports: CrashReports
  readonly traces: Traces
  readonly analytics: EventLog
  /** Learns which advertisements bring customers. */
  readonly advertising: EventLog
  readonly pushMessages: PushMessages
  readonly smsCodes: SmsCodes
  readonly systemBars: SystemBars
  readonly insets: Insets
  readonly keyboard: Keyboard
  readonly webViews: WebViews
}

const browser = {
  information: new BrowserInformation(),
  lifecycle: new BrowserLifecycle(),
  connectivity: new BrowserConnectivity(settings.connectivityCheck),
  requests: new BrowserRequests(),
  links: new BrowserLinks(settings.deeplinkBaseUrl),
  location: new BrowserLocation(),
  sharing: new BrowserSharing(),
  photos: new BrowserPhotos(),
  crashReports: new BrowserCrashReports(),
  traces: new BrowserTraces(),
  analytics: new BrowserEventLog(),
  advertising: new BrowserEventLog(),
  pushMessages: new BrowserPushMessages(),
  smsCodes: new BrowserSmsCodes(),
  systemBars: new BrowserSystemBars(),
  insets: new BrowserInsets(),
  keyboard: new BrowserKeyboard(),
  webViews: new BrowserWebViews(),
}

export const device: Device = {
  ...browser,
  store: new BrowserStore('preferences.'),
  // Browsers have no safer place that outlives a reload.
  secureStore: new BrowserStore('secure.'),
}

declare global {
  interface Window {
    /** Lets browser tests and the developer tools see what the app reported, and play the phone. */
    device: typeof browser
  }
}
if ('window' in globalThis) window.device = browser
