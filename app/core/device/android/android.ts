import { SecureStorage } from '@aparajita/capacitor-secure-storage'
import type { AppPlugin } from '@capacitor/app'
import { registerPlugin } from '@capacitor/core'
import type { PreferencesPlugin } from '@capacitor/preferences'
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
const plain = registerPlugin<PreferencesPlugin>('Preferences')
const splash = registerPlugin<SplashScreenPlugin>('SplashScreen')

/** All in one text that the phone keeps. Browsers write theirs to the disk up to a minute late. */
class AndroidStore extends KeyValueStore {
  #texts = new Map<string, string>()
  #written: Promise<void> | undefined

  constructor(private readonly phone: Pick<typeof SecureStorage, 'getItem' | 'setItem'>) {
    super()
  }

  protected async load(): Promise<Iterable<[string, string]>> {
    const read = () => this.phone.getItem('preferences')
    // A busy phone may refuse to decrypt at first. Taken for absent, all would be lost with the next write.
    this.#texts = new Map(JSON.parse((await read().catch(read)) ?? '[]'))
    return this.#texts
  }

  protected async save(key: string, text: string | undefined): Promise<void> {
    if (text === undefined) this.#texts.delete(key)
    else this.#texts.set(key, text)
    // What changes together is written together.
    await (this.#written ??= Promise.resolve().then(async () => {
      this.#written = undefined
      await this.phone.setItem('preferences', JSON.stringify([...this.#texts]))
    }))
  }
}

/** What the phone does itself. All else does its web view. */
export const android: Partial<Device> = {
  store: new AndroidStore({
    getItem: async (key) => (await plain.get({ key })).value,
    setItem: (key, value) => plain.set({ key, value }),
  }),
  // Phones may lose the keys to what they encrypt, and take their time over it: too long for every letter of a note.
  secureStore: new AndroidStore(SecureStorage),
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
