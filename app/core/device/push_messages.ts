/** The data of a message that the backend pushed to the phone. */
export type PushMessage = Record<string, string>

/** How the phone announces a kind of notifications. An importance of 5 lets them sound and show up at once. */
export interface NotificationChannel {
  id: string
  name: string
  description: string
  importance: number
}

export interface PushMessages {
  /** Asks the customer, once, and gives whether notifications may be shown. */
  requestPermission(): Promise<boolean>
  hasPermission(): Promise<boolean>
  createChannel(channel: NotificationChannel): Promise<void>
  /** The address of this installation, or an empty text when the service gives none. */
  getToken(): Promise<string>
  /** Calls back for messages that arrive while the customer sees the app. */
  onMessage(listener: (message: PushMessage) => void): () => void
  /** Calls back for messages whose notification the customer tapped while the app was hidden. */
  onTap(listener: (message: PushMessage) => void): () => void
  /** The message whose notification started the app. */
  getLaunchMessage(): Promise<PushMessage | undefined>
}

/** Web views know no notifications. */
const service = (globalThis as Partial<typeof globalThis>).Notification

/** No service pushes to the browser: messages come from whoever calls `receive`, and who gives a token plays one. */
export class BrowserPushMessages implements PushMessages {
  token = ''
  launchMessage: PushMessage | undefined
  readonly #messages = new EventTarget()

  async requestPermission(): Promise<boolean> {
    return (await service?.requestPermission()) === 'granted'
  }

  async hasPermission(): Promise<boolean> {
    return service?.permission === 'granted'
  }

  /** Browsers announce all notifications alike. */
  async createChannel(): Promise<void> {}

  async getToken(): Promise<string> {
    return this.token
  }

  readonly onMessage = (listener: (message: PushMessage) => void) => this.#listen('message', listener)
  readonly onTap = (listener: (message: PushMessage) => void) => this.#listen('tap', listener)

  async getLaunchMessage(): Promise<PushMessage | undefined> {
    return this.launchMessage
  }

  /** Delivers a message as the phone does: to the app, or as a notification while the app is hidden. */
  receive(message: PushMessage): void {
    if (document.visibilityState === 'visible') return this.#dispatch('message', message)
    const notification = new Notification(message['title'] ?? 'ZUVI', { body: message['message'] })
    notification.addEventListener('click', () => this.tap(message))
  }

  tap(message: PushMessage): void {
    this.#dispatch('tap', message)
  }

  #dispatch(kind: string, message: PushMessage): void {
    this.#messages.dispatchEvent(new CustomEvent(kind, { detail: message }))
  }

  #listen(kind: string, listener: (message: PushMessage) => void): () => void {
    const listenTo = ({ detail }: CustomEventInit<PushMessage>) => detail && listener(detail)
    this.#messages.addEventListener(kind, listenTo as EventListener)
    return () => this.#messages.removeEventListener(kind, listenTo as EventListener)
  }
}
