import type { Socket } from 'socket.io-client'
import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { device } from '@/app/core/device/device'
import { AppLogger } from '@/app/core/logger/zuvi_logger'
import { model } from '@/app/core/model/model'
import { anything } from '@/app/core/model/readers'
import { textOf } from '@/app/core/model/value'
import { preferences } from '@/app/core/preferences/preferences'
import type { UserLocalSource } from '@/app/features/profile/data/sources/user_local_source'

/** Who hears what the backend sends, as it comes. */
export interface SocketListeners {
  onNotification?(update: unknown): unknown
  onAppLock?(notice: unknown): void
  onAppVersion?(notice: unknown): void
}

class SocketError extends model({ message: ['message', anything] }) {}

const longestPauseMs = 5 * 60_000

/** The app's one live connection to the backend. */
export class SocketRepository {
  socket: Socket | undefined
  /** Counts openings and closings. Whoever has waited through one has nothing left to do. */
  #turn = 0
  #expirations = 0
  #endPause = () => {}

  constructor(
    private readonly userLocalSource: UserLocalSource,
    private readonly listeners: SocketListeners,
  ) {
    device.lifecycle.listen((state) => {
      if (state !== 'resumed') return
      this.#expirations = 0
      this.#endPause()
    })
  }

  /** Connects with the stored token. */
  async initSocket(): Promise<void> {
    this.dispose()
    const turn = this.#turn
    const { io } = await import('socket.io-client')
    const { token, userId } = preferences
    if (turn !== this.#turn || !token) return

    AppLogger.info('Socket: opening')
    const socket = io(`${AppEndpoints.baseGoZuvi}/`, {
      path: '/customer/socket/v2/socket.io',
      query: { auth_token: token },
      transports: ['websocket'],
      forceNew: true,
    })
    this.socket = socket
    for (const event of ['connect_error', 'error'])
      socket.on(event, (error: unknown) => void this.#onError(error, token))

    socket.on('connection', () => {
      if (userId) {
        AppLogger.info(`Socket: User Id ${userId}`)
        socket.emit('joinRoom', roomOf(userId))
      }
      socket.emit('get:app-version', { app: 'customer-app' }, (...data: unknown[]) => {
        AppLogger.info(`Socket: connected ${textOf(data)}`)
        if (data.length > 0) this.listeners.onAppVersion?.({ message: data[1], action: 'app-version:update' })
      })
    })
    socket.on('notifications', (update: unknown) => {
      AppLogger.dLog(`Socket: Notification ${JSON.stringify(update)}`)
      this.listeners.onNotification?.(update)
    })
    socket.on('app_lock', (notice: unknown) => this.listeners.onAppLock?.(notice))
    socket.on('_socketOnAppDown', (notice: unknown) => AppLogger.info(`Socket: app down ${textOf(notice)}`))
    socket.on('app-version', (notice: unknown) => {
      AppLogger.info(`Socket: on app version ${textOf(notice)}`)
      this.listeners.onAppVersion?.(notice)
    })
  }

  /** Connects anew with the stored token, after a pause in which the old connection closes. */
  async reconectSocket(pauseMs = 200): Promise<void> {
    this.dispose()
    const turn = this.#turn
    await new Promise<void>((resolve) => {
      this.#endPause = resolve
      setTimeout(resolve, pauseMs)
    })
    if (turn === this.#turn) await this.initSocket()
  }

  dispose(): void {
    this.#turn++
    const { socket } = this
    const { userId } = preferences
    if (userId) socket?.on('disconnect', () => socket.emit('leaveRoom', roomOf(userId)))
    socket?.disconnect().off()
    this.socket = undefined
  }

  async #onError(error: unknown, token: string): Promise<void> {
    AppLogger.error(`Socket: onError ${textOf(error)} and type ${Object(error).constructor.name}`)
    try {
      if (SocketError.fromJson(error).message !== 'Token expired') return
      const turn = this.#turn
      // A refused request may have been quicker.
      if (token === preferences.token) await this.userLocalSource.refreshToken()
      // A token that the backend goes on refusing is offered ever more rarely.
      if (turn === this.#turn) await this.reconectSocket(Math.min(200 * 2 ** this.#expirations++, longestPauseMs))
    } catch (failure) {
      const type = Object(failure).constructor.name
      const reason = textOf({ error: textOf(failure), type, data: error, from_method: 'SOCKET_ON_ERROR' })
      await device.crashReports.record('SOCKET ON ERROR', reason)
    }
  }
}

const roomOf = (userId: string) => `customers/${userId}`
