import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { Server, type Socket } from 'socket.io'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import type { BrowserLifecycle } from '@/app/core/device/lifecycle'
import { HttpClient } from '@/app/core/http/http_client'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { preferences } from '@/app/core/preferences/preferences'
import { UserLocalSource } from '@/app/core/session/user_local_source'
import { wait } from '@/app/utils/time/wait'
import { SocketRepository } from './socket_repository'

beforeEach(() => {
  for (const level of ['debug', 'info', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {})
})

const version = { platforms: {} }

interface Connection {
  token: string
  /** What the backend answers to the question about the current version. */
  answer?: unknown[]
  isRenewable?: boolean
  /** Why the backend refuses the first attempts, whatever the token. */
  refusals?: string[]
}

const soon = { timeout: 3000 }

/** A live connection to a backend that accepts only the token "new", which a refresh gives if `isRenewable`. */
async function connect({ token, answer = ['ok', version], isRenewable = true, refusals = [] }: Connection) {
  const http = createServer()
  const server = new Server(http, { path: '/customer/socket/v2/socket.io' })
  await new Promise<void>((resolve) => http.listen(0, '127.0.0.1', resolve))
  vi.stubGlobal('location', { protocol: 'http:', host: `127.0.0.1:${(http.address() as AddressInfo).port}` })

  const attempts: number[] = []
  const events: unknown[] = []
  server.use((socket, next) => {
    attempts.push(Date.now())
    if (refusals.length > 0) next(new Error(refusals.shift()))
    else next(socket.handshake.query['auth_token'] === 'new' ? undefined : new Error('Token expired'))
  })
  server.on('connection', (socket: Socket) => {
    socket.onAny((event, payload, acknowledge) => {
      events.push([event, payload])
      acknowledge?.(...answer)
    })
    socket.emit('connection')
  })

  await preferences.set({ token, userId: 'c1' })
  const userLocalSource = new UserLocalSource(new HttpClient(), async () => {})
  const refreshToken = vi.spyOn(userLocalSource, 'refreshToken').mockImplementation(async () => {
    if (isRenewable) await preferences.set({ token: 'new' })
    return { value: undefined as never }
  })
  const listeners = { onConnected: vi.fn(), onNotification: vi.fn(), onAppLock: vi.fn(), onAppVersion: vi.fn() }
  let isOnline = true
  let tell = (_isOnline: boolean) => {}
  const connectivity = {
    check: async () => isOnline,
    listen: (listener: typeof tell) => ((tell = listener), () => {}),
  }
  const repository = new SocketRepository(userLocalSource, new InternetCubit(connectivity), listeners)
  const setOnline = (value: boolean) => tell((isOnline = value))
  onTestFinished(async () => {
    repository.dispose()
    await server.close()
  })
  await repository.initSocket()
  return { repository, server, listeners, events, attempts, refreshToken, setOnline }
}

test('a customer joins the own room, learns the current version and hears the backend', async () => {
  const { server, listeners, events } = await connect({ token: 'new' })
  await vi.waitFor(() => expect(listeners.onAppVersion).toHaveBeenCalled())
  expect(events).toEqual([
    ['joinRoom', 'customers/c1'],
    ['get:app-version', { app: 'customer-app' }],
  ])
  expect(listeners.onAppVersion).toHaveBeenCalledWith({ message: version, action: 'app-version:update' })

  server.emit('notifications', { message: 1 })
  server.emit('app_lock', { message: 2 })
  await vi.waitFor(() => expect(listeners.onAppLock).toHaveBeenCalledWith({ message: 2 }))
  expect(listeners.onNotification).toHaveBeenCalledWith({ message: 1 })
})

test('there is one connection, however often it is opened, and none after closing', async () => {
  const { repository, server } = await connect({ token: 'new' })
  const stands = () => vi.waitFor(() => expect(repository.socket?.connected).toBe(true))
  await stands()
  await Promise.all([repository.initSocket(), repository.reconectSocket(), repository.initSocket()])
  await stands()
  await repository.initSocket()
  await stands()
  await wait(100)
  expect(await server.fetchSockets()).toHaveLength(1)

  const opening = [repository.initSocket(), repository.reconectSocket()]
  repository.dispose()
  await Promise.all(opening)
  await wait(100)
  await vi.waitFor(async () => expect(await server.fetchSockets()).toHaveLength(0))
})

test('an expired token is refreshed once, and the connection opened with the new one', async () => {
  const { repository, refreshToken } = await connect({ token: 'old' })
  await vi.waitFor(() => expect(repository.socket?.connected).toBe(true), soon)
  expect(refreshToken).toHaveBeenCalledOnce()
})

test('a connection whose token runs out comes back with the new one', async () => {
  const { repository, server, refreshToken } = await connect({ token: 'new' })
  await vi.waitFor(() => expect(repository.socket?.connected).toBe(true))
  const old = repository.socket
  server.emit('error', { message: 'Token expired' })
  await vi.waitFor(() => expect(repository.socket !== old && repository.socket?.connected).toBe(true), soon)
  expect(refreshToken).toHaveBeenCalledOnce()
})

test('a token that stays expired is offered ever more rarely, but at once when the customer returns', async () => {
  const { attempts } = await connect({ token: 'old', isRenewable: false })
  await vi.waitFor(() => expect(attempts).toHaveLength(3), { timeout: 5000 })
  expect(attempts[2]! - attempts[1]!).toBeGreaterThan(1.5 * (attempts[1]! - attempts[0]!))

  const lifecycle = device.lifecycle as BrowserLifecycle
  lifecycle.set('hidden')
  lifecycle.set('resumed')
  await vi.waitFor(() => expect(attempts).toHaveLength(4), soon)
})

test('a connection that the backend refuses or ends comes back, which is told, and none is tried offline', async () => {
  const { repository, server, listeners, attempts, setOnline } = await connect({
    token: 'new',
    refusals: ['Restarting'],
  })
  await vi.waitFor(() => expect(repository.socket?.connected).toBe(true), soon)
  setOnline(false)
  server.disconnectSockets()
  await vi.waitFor(() => expect(repository.socket?.connected).toBe(false))
  await wait(2200)
  expect(attempts).toHaveLength(2)
  expect(listeners.onConnected).toHaveBeenCalledOnce()
  setOnline(true)
  await vi.waitFor(() => expect(listeners.onConnected).toHaveBeenCalledTimes(2))
})

test('who gets no version tells none', async () => {
  const { repository, listeners, events } = await connect({ token: 'new', answer: [null] })
  await vi.waitFor(() => expect(events).toHaveLength(2))
  await repository.socket?.emitWithAck('after', 1)
  expect(listeners.onAppVersion).not.toHaveBeenCalled()
})

test('what a listener cannot read is reported, and the connection stands', async () => {
  const { repository, server, listeners } = await connect({ token: 'new' })
  await vi.waitFor(() => expect(listeners.onAppVersion).toHaveBeenCalled())
  const record = vi.spyOn(device.crashReports, 'record')
  listeners.onAppVersion.mockRejectedValueOnce(new TypeError('Expected object'))
  server.emit('app-version', 'rubbish')
  await vi.waitFor(() => expect(record).toHaveBeenCalled())
  expect(repository.socket?.connected).toBe(true)
})
