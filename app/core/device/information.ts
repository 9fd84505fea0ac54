import { version } from '@/package.json'

export interface DeviceInformation {
  /** The version name of the installed app, and the number of its build. */
  appVersion: string
  buildNumber: string
  osVersion: string
  manufacturer: string
  model: string
  /** Identifies the build of the operating system. */
  buildId: string
}

export interface Information {
  read(): Promise<DeviceInformation>
}

interface UserAgentData {
  brands: { brand: string }[]
  getHighEntropyValues(hints: string[]): Promise<{ platformVersion: string; model: string; uaFullVersion: string }>
}

export class BrowserInformation implements Information {
  async read(): Promise<DeviceInformation> {
    const { userAgentData } = navigator as Navigator & { userAgentData?: UserAgentData }
    const values = await userAgentData?.getHighEntropyValues(['platformVersion', 'model', 'uaFullVersion'])
    return {
      appVersion: version,
      buildNumber: '1',
      osVersion: values?.platformVersion || '0',
      manufacturer: userAgentData?.brands.at(-1)?.brand ?? 'Browser',
      model: values?.model || 'Browser',
      buildId: values?.uaFullVersion ?? 'browser',
    }
  }
}
