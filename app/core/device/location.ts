/** What the customer said when asked for the phone's position. Once it is refused for good, nothing can ask again. */
export type LocationPermission = 'notAsked' | 'granted' | 'refused' | 'refusedForGood'

export interface Position {
  readonly latitude: number
  readonly longitude: number
}

/** Where the phone is. */
export interface Location {
  /** Whether the phone finds its position at all. The customer can switch that off for all apps. */
  isServiceEnabled(): Promise<boolean>
  isPermissionGranted(): Promise<boolean>
  /** Asks the customer, and resolves with the answer. Only here do phones tell that they may not ask any more. */
  requestPermission(): Promise<LocationPermission>
  getLastKnownPosition(): Promise<Position | undefined>
  /** As exactly as the phone can, however long that takes. */
  getCurrentPosition(): Promise<Position>
  /** Where the service is switched on. Resolves when the page is open. */
  openLocationSettings(): Promise<void>
  /** Where the permission is given. */
  openAppSettings(): Promise<void>
}

/** What a test or the developer tools say in place of the browser. */
interface PlayedLocation {
  isServiceEnabled?: boolean
  permission?: LocationPermission
  /** The answer of the customer who is asked, and how long that takes. */
  answer?: LocationPermission
  answerMs?: number
  position?: Position
  /** `null` where the phone has never known any. */
  lastKnownPosition?: Position | null
}

const permissions = { prompt: 'notAsked', granted: 'granted', denied: 'refusedForGood' } as const

export class BrowserLocation implements Location {
  /** The pages of the phone's settings that the app has opened; a browser has none. */
  readonly opened: ('location' | 'app')[] = []
  #played: PlayedLocation = {}

  /** Takes the browser's part. What is not told stays as it was. */
  play(changes: PlayedLocation): void {
    this.#played = { ...this.#played, ...changes }
  }

  async isServiceEnabled(): Promise<boolean> {
    return this.#played.isServiceEnabled ?? true
  }

  async isPermissionGranted(): Promise<boolean> {
    return (await this.#permission()) === 'granted'
  }

  async requestPermission(): Promise<LocationPermission> {
    const { answer, answerMs = 0 } = this.#played
    const permission = await this.#permission()
    if (permission === 'granted' || permission === 'refusedForGood') return permission
    if (answer) {
      await new Promise((resolve) => setTimeout(resolve, answerMs))
      this.play({ permission: answer })
      return answer
    }
    // Browsers ask when a page wants the position, and may take long to find it once they are allowed to.
    const status = await this.#status()
    await new Promise<void>((resolve) => {
      status.addEventListener('change', () => resolve(), { once: true })
      this.#locate().then(
        () => resolve(),
        () => resolve(),
      )
    })
    return status.state === 'prompt' ? 'refused' : permissions[status.state]
  }

  async getLastKnownPosition(): Promise<Position | undefined> {
    await this.#demandPermission()
    const { lastKnownPosition } = this.#played
    if (lastKnownPosition !== undefined) return lastKnownPosition ?? undefined
    return this.#locate({ maximumAge: Infinity, timeout: 0 }).catch(() => undefined)
  }

  async getCurrentPosition(): Promise<Position> {
    await this.#demandPermission()
    if (!(await this.isServiceEnabled())) throw new Error('The location service is off')
    return this.#played.position ?? this.#locate({ enableHighAccuracy: true })
  }

  async openLocationSettings(): Promise<void> {
    this.opened.push('location')
  }

  async openAppSettings(): Promise<void> {
    this.opened.push('app')
  }

  /** A browser would ask again; a phone refuses. */
  async #demandPermission(): Promise<void> {
    if (!(await this.isPermissionGranted())) throw new Error('The position may not be read')
  }

  async #permission(): Promise<LocationPermission> {
    return this.#played.permission ?? permissions[(await this.#status()).state]
  }

  #status(): Promise<PermissionStatus> {
    return navigator.permissions.query({ name: 'geolocation' })
  }

  #locate(options?: PositionOptions): Promise<Position> {
    return new Promise((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(
        ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
        (error) => reject(new Error(error.message)),
        options,
      )
    })
  }
}
