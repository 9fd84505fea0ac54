import { createServer, type RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { preferences } from '@/app/core/preferences/preferences'
import { UserLocalSource } from '@/app/core/session/user_local_source'
import { AppLockedCubit } from '@/app/features/app_lock/presentation/cubit/app_locked_cubit'
import { AppLockedStateLocked } from '@/app/features/app_lock/presentation/cubit/app_locked_state'
import { setupDependencies } from '@/app/setup_dependencies'
import { HttpClient, HttpRequestError, type HttpRequest } from './http_client'
import { AppLockInterceptor } from './interceptors/app_lock_interceptor'
import { PageInterceptor } from './interceptors/page_interceptor'
import { PerfomanceInterceptor } from './interceptors/perfomance_interceptor'
import { RenewalInterceptor } from './interceptors/renewal_interceptor'
import { SessionInterceptor } from './interceptors/session_interceptor'

beforeEach(() => void vi.spyOn(console, 'error').mockImplementation(() => {}))

async function serve(answer: RequestListener): Promise<string> {
  const server = createServer(answer)
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  onTestFinished(() => (server.closeAllConnections(), void server.close()))
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}`
}

const refreshPath = '/user/token'
const renewalPath = '/user/varnok_access_token'

/** A signed-in customer, and a backend that knows only the token "new", which every refresh gives. */
async function signIn(answers: Record<string, RequestListener> = {}) {
  const paths: string[] = []
  const known: Record<string, RequestListener> = {
    [refreshPath]: (_, response) => void response.end('{"data":{"jw_token":{"jwt":"new","refresh_token":"next"}}}'),
    '/x': ({ headers }, response) =>
      void response.writeHead(headers.authorization === 'Bearer new' ? 200 : 401).end('{}'),
    ...answers,
  }
  const url = await serve((request, response) => {
    const path = Object.keys(known).find((end) => request.url?.endsWith(end)) ?? ''
    paths.push(path)
    known[path]?.(request, response)
  })

  await preferences.set({ token: 'old', refreshToken: 'refresh', userId: 'ana', isLogged: true })
  const toServer = {
    onRequest: (request: HttpRequest) => void (request.url = url + new URL(request.url, url).pathname),
  }
  const endSession = vi.fn(() => preferences.clearUserSesion())
  const userLocalSource = new UserLocalSource(new HttpClient([toServer]), endSession)
  const appLocked = vi.fn<(code: string) => void>()
  const client = new HttpClient([
    new AppLockInterceptor(appLocked),
    new PageInterceptor(),
    new RenewalInterceptor(userLocalSource),
    new SessionInterceptor(userLocalSource),
  ])
  const send = (body?: FormData) => client.send({ method: 'PUT', url: `${url}/x`, body })
  const countOf = (path: string) => paths.filter((each) => each === path).length
  return { send, preferences, userLocalSource, endSession, appLocked, countOf }
}

test('requests refused together go through after one refresh, which the app shares', async () => {
  const { send, preferences, userLocalSource, countOf } = await signIn()
  await Promise.all([...Array.from({ length: 20 }, () => send()), userLocalSource.refreshToken()])
  expect(countOf('/x')).toBeGreaterThan(20)
  expect(countOf(refreshPath)).toBe(1)
  expect(preferences).toMatchObject({ token: 'new', refreshToken: 'next', isLogged: true })
})

test('a customer with an odd record keeps the new tokens all the same', async () => {
  const session =
    '{"data":{"jw_token":{"jwt":"new","refresh_token":"next"},"customer_user":{"_id":"ana","phone":null}}}'
  const { send, preferences } = await signIn({ [refreshPath]: (_, response) => void response.end(session) })
  await send()
  expect(preferences.refreshToken).toBe('next')
})

test('requests refused again after the refresh fail instead of waiting for ever', async () => {
  const { send, countOf } = await signIn({ '/x': (_, response) => void response.writeHead(401).end() })
  const attempts = await Promise.allSettled([send(), send()])
  for (const attempt of attempts) expect(attempt).toMatchObject({ reason: { response: { status: 401 } } })
  expect([countOf('/x'), countOf(refreshPath)]).toEqual([4, 1])
})

test('what the backend refuses after a refresh arrives with its reason', async () => {
  const { send } = await signIn({
    '/x': ({ headers }, response) => {
      const status = headers.authorization === 'Bearer new' ? 400 : 401
      response.writeHead(status).end('{"message":"Closed"}')
    },
  })
  await expect(send()).rejects.toMatchObject({ response: { status: 400, data: { message: 'Closed' } } })
})

test('a refresh that ends after the logout neither signs the customer in again nor repeats their request', async () => {
  const { send, preferences, countOf } = await signIn({
    [refreshPath]: (_, response) => {
      void preferences.clearUserSesion()
      response.end('{"data":{"jw_token":{"jwt":"new","refresh_token":"next"}}}')
    },
  })
  await expect(send()).rejects.toThrow(HttpRequestError)
  expect(preferences.token).toBe(AppEndpoints.socketJWToken)
  expect(countOf('/x')).toBe(1)
})

test("an answer that comes after its customer has left arrives nowhere, a guest's always", async () => {
  const next = { userId: 'ana', token: 'new' }
  const { send, preferences } = await signIn({
    '/x': (_, response) => {
      const { userId } = preferences
      void preferences.set(userId === 'ana' ? { userId: '' } : next)
      response.end('{}')
    },
  })
  await expect(send()).rejects.toMatchObject({ response: undefined })
  expect(await send()).toMatchObject({ status: 200 })
  expect(preferences.userId).toBe('ana')
})

test('a session that the backend renews no more ends, and what any guest may have comes all the same', async () => {
  const { send, endSession, countOf } = await signIn({
    [refreshPath]: (_, response) => void response.writeHead(403).end(),
    '/x': ({ headers }, response) =>
      void response.writeHead(headers.authorization === `Bearer ${AppEndpoints.socketJWToken}` ? 200 : 401).end(),
  })
  const answers = await Promise.all([send(), send()])
  expect(answers.map(({ status }) => status)).toEqual([200, 200])
  expect(endSession).toHaveBeenCalledOnce()
  expect(countOf(refreshPath)).toBe(1)
})

test.for([
  ['an error', 500, ''],
  ['empty tokens', 200, '{"data":{"jw_token":{"jwt":"","refresh_token":""}}}'],
] as const)('a renewal that brings %s leaves the session as it was', async ([, status, body]) => {
  const { send, preferences, endSession } = await signIn({
    [refreshPath]: (_, response) => void response.writeHead(status).end(body),
  })
  await expect(send()).rejects.toThrow(HttpRequestError)
  expect(endSession).not.toHaveBeenCalled()
  expect(preferences).toMatchObject({ token: 'old', refreshToken: 'refresh', isLogged: true })
})

test('nobody waits for a renewal longer than fifteen seconds, nor for the same one again', async () => {
  vi.useFakeTimers()
  await preferences.set({ token: 'old', refreshToken: 'refresh' })
  const client = new HttpClient()
  const send = vi.spyOn(client, 'send').mockReturnValue(new Promise(() => {}))
  const source = new UserLocalSource(client, async () => {})
  const outcomes: unknown[] = []
  void source.refreshToken().then(({ failure }) => outcomes.push(failure))
  await vi.advanceTimersByTimeAsync(15_000)
  void source.refreshToken().then(({ failure }) => outcomes.push(failure))
  await vi.advanceTimersByTimeAsync(0)
  expect(outcomes).toHaveLength(2)
  expect(send).toHaveBeenCalledOnce()
})

test('a session whose renewal token is lost ends, too, also if all else that was secret is', async () => {
  const { send, preferences, userLocalSource, endSession, countOf } = await signIn()
  await preferences.set({ refreshToken: '' })
  await expect(send()).rejects.toMatchObject({ response: { status: 401 } })
  expect(endSession).toHaveBeenCalledOnce()
  expect([countOf('/x'), countOf(refreshPath)]).toEqual([2, 0])

  await preferences.set({ userId: 'ana' })
  for (let start = 0; start < 2; start++) await userLocalSource.refreshToken()
  expect(endSession).toHaveBeenCalledTimes(2)
})

test('the refusal of a guest passes on', async () => {
  const { send, preferences, countOf } = await signIn()
  await preferences.clearUserSesion()
  await expect(send()).rejects.toMatchObject({ response: { status: 401 } })
  expect([countOf('/x'), countOf(refreshPath)]).toEqual([1, 0])
})

test('a customer whom the backend does not know is renewed, and the request sent again', async () => {
  let isKnown = false
  const { send, preferences, countOf } = await signIn({
    [renewalPath]: (_, response) => void ((isKnown = true), response.end()),
    '/x': ({ headers }, response) => {
      const status = !isKnown ? 500 : headers.authorization === 'Bearer new' ? 200 : 401
      response.writeHead(status).end(`{"message":"Error: User doesn't exist."}`)
    },
  })
  expect(await send()).toMatchObject({ status: 200 })

  isKnown = false
  void preferences.set({ token: AppEndpoints.socketJWToken })
  await expect(send()).rejects.toMatchObject({ response: { status: 500 } })
  expect(countOf(renewalPath)).toBe(1)
})

test.each([
  [200, 'application-market', 1],
  [200, 'something else', 0],
  [401, 'application-technical', 1],
])('an answer %i that calls "%s" down locks %i times', async (status, code, locks) => {
  const down: RequestListener = (_, response) => void response.writeHead(status, { 'Customer-Down': code }).end()
  const { send, appLocked, countOf } = await signIn({ '/x': down })
  const response = await send().catch((error: HttpRequestError) => error.response)
  expect(response?.status).toBe(status)
  expect(appLocked.mock.calls).toEqual(Array.from({ length: locks }, () => [code]))
  expect(countOf(refreshPath)).toBe(0)
})

test.each([
  ['\n<!DOCTYPE html><p>Volvemos pronto</p>', undefined],
  ['', ''],
  ['{}', {}],
  ['Debt settled', 'Debt settled'],
])('a good status with "%s" brings %j', async (body, data) => {
  const { send } = await signIn({ '/x': (_, response) => void response.end(body) })
  const answer = send()
  if (data === undefined) await expect(answer).rejects.toMatchObject({ type: 'connection' })
  else expect(await answer).toMatchObject({ data })
})

test('every attempt is measured by itself, and a measurement that fails disturbs nothing', async () => {
  const url = await serve((request, response) => void response.writeHead(request.url === '/?a=b' ? 200 : 404).end())
  const stop = vi.fn(async () => {})
  const start = vi.fn(async () => ({ stop }))
  const client = new HttpClient([new PerfomanceInterceptor({ start })])
  await client.send({ url: `${url}/`, query: { a: 'b' } })
  await expect(client.send({ url, method: 'head' })).rejects.toMatchObject({ response: { status: 404 } })
  expect(start.mock.calls).toEqual([
    [`${url}/?a=b`, 'GET'],
    [url, 'TRACE'],
  ])
  expect(stop.mock.calls).toEqual([[{ status: 200 }], [{ attributes: { error: 'null' } }]])

  start.mockRejectedValue(new Error())
  expect(await client.send({ url: `${url}/?a=b` })).toMatchObject({ status: 200 })
})

test.each([
  [503, ''],
  [200, '<html>'],
])('the measurement of an answer %i "%s" that says the service is down ends once', async (status, body) => {
  const url = await serve(
    (_, response) => void response.writeHead(status, { 'Customer-Down': 'application-market' }).end(body),
  )
  setupDependencies()
  const stop = vi.fn(async () => {})
  vi.spyOn(device.traces, 'start').mockResolvedValue({ stop })
  await expect(injector.get(HttpClient).send({ url })).rejects.toThrow(HttpRequestError)
  expect(stop).toHaveBeenCalledOnce()
  expect(injector.get(AppLockedCubit).state).toBeInstanceOf(AppLockedStateLocked)
})

test('a form travels in parts, whatever type the other requests have', async () => {
  const echo: RequestListener = ({ headers }, response) => void response.end(JSON.stringify(headers['content-type']))
  const { send } = await signIn({ '/x': echo })
  expect((await send(new FormData())).data).toMatch(/^multipart\/form-data; boundary=/)
})

test('an answer that stops half-way is a time-out, no answer at all a failed connection', async () => {
  const url = await serve((_, response) => void response.write('{'))
  const client = new HttpClient()
  await expect(client.send({ url, timeoutMs: 50 })).rejects.toMatchObject({ type: 'timeout' })
  await expect(client.send({ url: 'http://127.0.0.1:1' })).rejects.toMatchObject({ type: 'connection' })
})
