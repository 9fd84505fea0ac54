import { device } from '@/app/core/device/device'
import type { PushMessage } from '@/app/core/device/push_messages'
import type { InternetCubit } from '@/app/core/internet/internet_cubit'
import { AppLogger } from '@/app/core/logger/zuvi_logger'
import { textOf } from '@/app/core/model/value'
import { preferences } from '@/app/core/preferences/preferences'
import { ZuviRouter } from '@/app/core/routes/router'
import { shareRunning } from '@/app/utils/calls/share_running'

/** What the backend tells of an order that it pushes news of. */
export interface PushedOrder {
  readonly _id: string
  readonly order_status?: string
  readonly type?: string
  readonly api_version?: string
}

/** Who takes what the backend pushes to the phone. */
interface NotificationListeners {
  /** News of an order arrived while the customer sees the app. */
  onOrderNews?(message: PushMessage, order: PushedOrder): unknown
  /** The customer tapped news of an order. */
  onOrderTap?(order: PushedOrder): void
  /** The customer tapped an invitation to a page of the app. */
  onLinkTap?(url: string): Promise<void>
}

/** Notifications from the backend, and the address that it sends them to. */
export class NotificationsRepository {
  #token: string | undefined
  #isInitialized = false

  constructor(
    private readonly internet: InternetCubit,
    private readonly listeners: NotificationListeners,
  ) {}

  async initNotifications(): Promise<void> {
    if (this.#isInitialized) return
    this.#isInitialized = true
    device.pushMessages.onMessage((message) => void this.#onForegroundMessage(message))
    device.pushMessages.onTap((message) => void this.#onNotificationTapped(message))
    // Without a network there is no token yet.
    this.internet.listen(({ hasConnection }) => void (hasConnection && this.getMyToken()))
    try {
      await this.getMyToken()
      await device.pushMessages.createChannel({
        id: 'high_importance_channel',
        name: 'High Importance Notifications',
        description: 'This channel is used for important notifications.',
        importance: 5,
      })
      const launchMessage = await device.pushMessages.getLaunchMessage()
      // The home page has to stand before anything opens over it.
      if (launchMessage) await ZuviRouter.homeOpened().then(() => this.#onNotificationTapped(launchMessage))
    } catch (error) {
      AppLogger.error('Notifications are not set up', error)
    }
  }

  /** The address of this installation; an empty text while the service gives none. */
  readonly getMyToken = shareRunning(async (): Promise<string> => {
    try {
      this.#token ||= await device.pushMessages.getToken()
      void preferences.set({ fcmToken: this.#token })
    } catch (error) {
      AppLogger.error('No push token', error)
    }
    return this.#token ?? ''
  })

  async #onForegroundMessage(message: PushMessage): Promise<void> {
    AppLogger.info(`NEW NOTIFICATION\n Foreground: ${textOf(message)}`)
    try {
      const order = orderOf(message)
      if (order) await this.listeners.onOrderNews?.(message, order)
    } catch (error) {
      AppLogger.error('The message cannot be read', error)
    }
  }

  async #onNotificationTapped(message: PushMessage): Promise<void> {
    try {
      const { url } = message
      if (url !== undefined) return await this.listeners.onLinkTap?.(url)
      const order = orderOf(message)
      if (order) this.listeners.onOrderTap?.(order)
    } catch (error) {
      AppLogger.error('The notification leads nowhere', error)
    }
  }
}

function orderOf({ data }: PushMessage): PushedOrder | undefined {
  const order = data === undefined ? undefined : Object(JSON.parse(data)).payload
  return typeof order?._id === 'string' ? order : undefined
}
