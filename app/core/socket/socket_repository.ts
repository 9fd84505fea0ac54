import type { Socket } from 'socket.io-client'
import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { device } from '@/app/core/device/device'
import type { InternetCubit } from '@/app/core/internet/internet_cubit'
import { AppLogger } from '@/app/core/logger/zuvi_logger'
import { model } from '@/app/core/model/model'
import { anything } from '@/app/core/model/readers'
import { textOf } from '@/app/core/model/value'
import { preferences } from '@/app/core/preferences/preferences'
import type { UserLocalSource } from '@/app/core/session/user_local_source'
import { GrowingPauses } from '@/app/utils/time/growing_pauses'
import { wait } from '@/app/utils/time/wait'

/** Who hears what the backend sends, as it comes. */
interface SocketListeners {
  /** A customer's connection stands. What was sent until then has been missed. */
  onConnected?(): unknown
  onNotification?(update: unknown): unknown
  onAppLock?(notice: unknown): unknown
  onAppVersion?(notice: unknown): unknown
}

class SocketError extends model({ message: ['message', anything] }) {}

/** A connection that has stood for so long was a good one: the next comes soon. */
const goodMs = 60_000

/** The app's one live connection to the backend. However it ends, it comes back by itself. */
export class SocketRepository {
  socket: Socket | undefined
  /** Counts openings and closings. Whoever has waited through one has nothing left to do. */
  #turn = 0
  #openedAt = 0
  readonly #pauses

  constructor(
    private readonly userLocalSource: UserLocalSource,
    private readonly internet: InternetCubit,
    private readonly listeners: SocketListeners,
  ) {
    this.#pauses = new GrowingPauses(internet)
  }

  /** Connects with the stored token. */
  async initSocket(): Promise<void> {
    this.dispose()
    const turn = this.#turn
    // Offline, every attempt would write the address into the phone's log, and with it the token.
    const [{ io }, isOnline] = await Promise.all([import('socket.io-client'), this.internet.hasConnection()])
    if (!isOnline) return this.#tryAgain(turn)
    const { token, userId } = preferences
    if (turn !== this.#turn || !token) return

    AppLogger.info('Socket: opening')
    const socket = io(`${AppEndpoints.baseGoZuvi}/`, {
      path: '/customer/socket/v2/socket.io',
      query: { auth_token: token },
      transports: ['websocket'],
      forceNew: true,
      reconnection: false,
    })
    this.socket = socket
    this.#openedAt = performance.now()
    socket.on('connect_error', (error) => void this.#onError(error, token).then(() => this.#tryAgain(turn)))
    socket.on('error', async (error: unknown) => {
      // The connection stands, but the backend has stopped talking.
      if (await this.#onError(error, token)) void this.#tryAgain(turn)
    })
    socket.on('disconnect', () => void this.#tryAgain(turn))

    socket.on('connection', () => {
      if (userId) {
        AppLogger.info(`Socket: User Id ${userId}`)
        socket.emit('joinRoom', roomOf(userId))
        void this.#tell('onConnected')
      }
      socket.emit('get:app-version', { app: 'customer-app' }, (...data: unknown[]) => {
        AppLogger.info(`Socket: connected ${textOf(data)}`)
        if (data[1]) void this.#tell('onAppVersion', { message: data[1], action: 'app-version:update' })
      })
    })
    socket.on('notifications', (update: unknown) => {
      AppLogger.dLog(`Socket: Notification ${JSON.stringify(update)}`)
      void this.#tell('onNotification', update)
    })
    socket.on('app_lock', (notice: unknown) => void this.#tell('onAppLock', notice))
    socket.on('_socketOnAppDown', (notice: unknown) => AppLogger.info(`Socket: app down ${textOf(notice)}`))
    socket.on('app-version', (notice: unknown) => {
      AppLogger.info(`Socket: on app version ${textOf(notice)}`)
      void this.#tell('onAppVersion', notice)
    })
  }

  /** Connects anew with the stored token, after a pause in which the old connection closes. */
  async reconectSocket(): Promise<void> {
    this.dispose()
    const turn = this.#turn
    await wait(200)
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

  async #tryAgain(turn: number): Promise<void> {
    if (turn !== this.#turn) return
    if (performance.now() - this.#openedAt > goodMs) this.#pauses.restart()
    await this.#pauses.next()
    if (turn === this.#turn) await this.initSocket()
  }

  /** Gives whether the token had run out. */
  async #onError(error: unknown, token: string): Promise<boolean> {
    AppLogger.error(`Socket: onError ${textOf(error)} and type ${Object(error).constructor.name}`)
    try {
      if (SocketError.fromJson(error).message !== 'Token expired') return false
      // A refused request may have been quicker.
      if (token === preferences.token) await this.userLocalSource.refreshToken()
      return true
    } catch (failure) {
      const type = Object(failure).constructor.name
      const reason = textOf({ error: textOf(failure), type, data: error, from_method: 'SOCKET_ON_ERROR' })
      await device.crashReports.record('SOCKET ON ERROR', reason)
      return false
    }
  }

  /** What a listener can't read is reported and disturbs nothing. */
  async #tell(name: keyof SocketListeners, message?: unknown): Promise<void> {
    try {
      await this.listeners[name]?.(message)
    } catch (error) {
      await device.crashReports.record(error, `A message of the live connection: ${name}`)
    }
  }
}

const roomOf = (userId: string) => `customers/${userId}`
