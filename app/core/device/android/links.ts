import type { AppPlugin } from '@capacitor/app'
import type { AppLauncherPlugin } from '@capacitor/app-launcher'
import { registerPlugin } from '@capacitor/core'
import { BrowserLinks } from '../links'

const app = registerPlugin<AppPlugin>('App')
const launcher = registerPlugin<AppLauncherPlugin>('AppLauncher')

/** The manifest says which links lead into the app. */
export class AndroidLinks extends BrowserLinks {
  constructor() {
    super('')
    // Also tells the link that started the app, once.
    void app.addListener('appUrlOpen', ({ url }) => this.receive(url))
  }

  override async open(url: string): Promise<boolean> {
    return (await launcher.openUrl({ url })).completed
  }
}
