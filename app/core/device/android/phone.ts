import { registerPlugin } from '@capacitor/core'
import type { SharePlugin } from '@capacitor/share'
import type { StatusBarPlugin, Style } from '@capacitor/status-bar'
import { version } from '@/package.json'
import type { DeviceInformation, Information } from '../information'
import type { Sharing } from '../sharing'
import type { SmsCodes } from '../sms_codes'
import type { SystemBars, SystemBarStyle } from '../system_bars'

/** Our own, in `InformationPlugin.java` and `SmsCodesPlugin.java`. */
const information =
  registerPlugin<Record<'read', () => Promise<Omit<DeviceInformation, 'appVersion' | 'buildNumber'>>>>('Information')
interface SmsCodesPlugin {
  listen(): Promise<void>
  getAppSignature(): Promise<{ signature: string }>
  addListener(event: 'message', listener: (message: { text: string }) => void): Promise<unknown>
}
const smsCodes = registerPlugin<SmsCodesPlugin>('SmsCodes')
const share = registerPlugin<SharePlugin>('Share')
const statusBar = registerPlugin<StatusBarPlugin>('StatusBar')

export class AndroidInformation implements Information {
  async read(): Promise<DeviceInformation> {
    const [major = 0, minor = 0, patch = 0] = version.split('.').map(Number)
    const buildNumber = `${major * 10_000 + minor * 100 + patch}`
    return { ...(await information.read()), appVersion: version, buildNumber }
  }
}

export class AndroidSharing implements Sharing {
  async share(text: string): Promise<void> {
    // It also fails when the customer has thought better of it.
    await share.share({ text }).catch(() => {})
  }
}

export class AndroidSmsCodes implements SmsCodes {
  #listener: ((code: string) => void) | undefined
  /** Came before anybody listened. */
  #early = ''

  constructor() {
    void smsCodes.addListener('message', ({ text }) => {
      const code = /\d{4,6}/.exec(text)?.[0] ?? ''
      if (this.#listener && code) this.#listener(code)
      else this.#early = code
      this.#wait() // the phone hands over one message at a time
    })
  }

  /** Asked for just before a code is: its message may be quicker than the answer. */
  async getAppSignature(): Promise<string> {
    this.#early = ''
    this.#wait()
    return smsCodes.getAppSignature().then(
      ({ signature }) => signature,
      () => '',
    )
  }

  listen(listener: (code: string) => void): () => void {
    this.#listener = listener
    if (this.#early) listener(this.#early)
    this.#early = ''
    this.#wait()
    return () => {
      if (this.#listener === listener) this.#listener = undefined
    }
  }

  #wait(): void {
    smsCodes.listen().catch(() => {})
  }
}

/** The manifest keeps the app upright, and its bars are clear. */
export class AndroidSystemBars implements SystemBars {
  async setStyle({ statusBarIcons }: SystemBarStyle): Promise<void> {
    // The plugin names the ground on which the icons stand.
    await statusBar.setStyle({ style: (statusBarIcons === 'light' ? 'DARK' : 'LIGHT') as Style }).catch(() => {})
  }

  async keepPortrait(): Promise<void> {}
}
