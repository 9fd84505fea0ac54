import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { Server, type Socket } from 'socket.io'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import type { BrowserLifecycle } from '@/app/core/device/lifecycle'
import { HttpClient } from '@/app/core/http/http_client'
import { preferences } from '@/app/core/preferences/preferences'
import { UserLocalSource } from '@/app/features/profile/data/sources/user_local_source'
import { SocketRepository } from './socket_repository'

beforeEach(() => {
  for (const level of ['debug', 'info', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {})
})

const version = { platforms: {} }

/** A live connection to a backend that accepts only the token "new", which a refresh gives if `isRenewable`. */
async function connect({ token, isRenewable = true }: { token: string; isRenewable?: boolean }) {
  const http = createServer()
  const server = new Server(http, { path: '/customer/socket/v2/socket.io' })
  await new Promise<void>((resolve) => http.listen(0, '127.0.0.1', resolve))
  vi.stubGlobal('location', { protocol: 'http:', host: `127.0.0.1:${(http.address() as AddressInfo).port}` })

  const attempts: number[] = []
  const events: unknown[] = []
  server.use((socket, next) => {
    attempts.push(Date.now())
    next(socket.handshake.query['auth_token'] === 'new' ? undefined : new Error('Token expired'))
  })
  server.on('connection', (socket: Socket) => {
    socket.onAny((event, payload, acknowledge) => {
      events.push([event, payload])
      acknowledge?.('ok', version)
    })
    socket.emit('connection')
  })

  await preferences.set({ token, userId: 'c1' })
  const userLocalSource = new UserLocalSource(new HttpClient(), async () => {})
  const refreshToken = vi.spyOn(userLocalSource, 'refreshToken').mockImplementation(async () => {
    if (isRenewable) await preferences.set({ token: 'new' })
    return { value: undefined as never }
  })
  const listeners = { onNotification: vi.fn(), onAppLock: vi.fn(), onAppVersion: vi.fn() }
  const repository = new SocketRepository(userLocalSource, listeners)
  onTestFinished(async () => {
    repository.dispose()
    await server.close()
  })
  await repository.initSocket()
  return { repository, server, listeners, events, attempts, refreshToken }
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
  await Promise.all([repository.initSocket(), repository.reconectSocket(), repository.initSocket()])
  await vi.waitFor(() => expect(repository.socket?.connected).toBe(true))
  await vi.waitFor(async () => expect(await server.fetchSockets()).toHaveLength(1))

  const opening = repository.initSocket()
  repository.dispose()
  await opening
  await vi.waitFor(async () => expect(await server.fetchSockets()).toHaveLength(0))
})

test('an expired token is refreshed once, and the connection opened with the new one', async () => {
  const { repository, refreshToken } = await connect({ token: 'old' })
  await vi.waitFor(() => expect(repository.socket?.connected).toBe(true))
  expect(refreshToken).toHaveBeenCalledOnce()
})

test('a token that stays expired is offered ever more rarely, but at once when the customer returns', async () => {
  const { attempts } = await connect({ token: 'old', isRenewable: false })
  await vi.waitFor(() => expect(attempts).toHaveLength(3), { timeout: 5000 })
  expect(attempts[2]! - attempts[0]!).toBeGreaterThanOrEqual(590)

  const lifecycle = device.lifecycle as BrowserLifecycle
  lifecycle.set('hidden')
  lifecycle.set('resumed')
  await vi.waitFor(() => expect(attempts).toHaveLength(4), { timeout: 700 })
})
