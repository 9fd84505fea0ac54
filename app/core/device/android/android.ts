import { SecureStorage } from '@aparajita/capacitor-secure-storage'
import type { AppPlugin } from '@capacitor/app'
import { registerPlugin } from '@capacitor/core'
import type { SplashScreenPlugin } from '@capacitor/splash-screen'
import { settings } from '@/app/core/constanst/app_environment'
import { BrowserConnectivity } from '../connectivity'
import type { Device } from '../device'
import { KeyValueStore } from '../key_value_store'
import { AndroidLinks } from './links'
import { AndroidLocation } from './location'
import { AndroidInformation, AndroidSharing, AndroidSmsCodes, AndroidSystemBars } from './phone'
import { AndroidPhotos } from './photos'
import { AndroidPushMessages } from './push_messages'
import { AndroidAdvertising, AndroidAnalytics, AndroidCrashReports, AndroidTraces } from './reports'
import { AndroidRequests } from './requests'
import { AndroidWebViews } from './web_views'

const app = registerPlugin<AppPlugin>('App')
const splash = registerPlugin<SplashScreenPlugin>('SplashScreen')

class AndroidSecureStore extends KeyValueStore {
  protected async load(): Promise<Iterable<[string, string]>> {
    const keys = await SecureStorage.keys()
    return Promise.all(
      keys.map(async (key): Promise<[string, string]> => [key, (await SecureStorage.getItem(key)) ?? '']),
    )
  }
  protected async save(key: string, text: string | undefined): Promise<void> {
    if (text === undefined) await SecureStorage.removeItem(key)
    else await SecureStorage.setItem(key, text)
  }
}

/** What the phone does itself. All else does its web view. */
export const android: Partial<Device> = {
  secureStore: new AndroidSecureStore(),
  information: new AndroidInformation(),
  requests: new AndroidRequests(),
  // The package itself answers for every path of its own, so a path means one of the backend.
  connectivity: new BrowserConnectivity(new URL(settings.connectivityCheck, settings.baseGoZuvi || location.href).href),
  links: new AndroidLinks(),
  location: new AndroidLocation(),
  sharing: new AndroidSharing(),
  photos: new AndroidPhotos(),
  crashReports: new AndroidCrashReports(),
  traces: new AndroidTraces(),
  analytics: new AndroidAnalytics(),
  advertising: new AndroidAdvertising(),
  pushMessages: new AndroidPushMessages(),
  smsCodes: new AndroidSmsCodes(),
  systemBars: new AndroidSystemBars(),
  webViews: new AndroidWebViews(),
}

// The page's first picture stands by now; the phone's own gives way to it.
requestAnimationFrame(() => void splash.hide().catch(() => {}))

// Where the browser has nothing to go back to, the app steps back behind the others.
void app.addListener('backButton', () => (history.state ? history.back() : void app.minimizeApp()))
