import { expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import type { PushMessage } from '@/app/core/device/push_messages'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { ZuviRouter } from '@/app/core/routes/router'
import { NotificationsRepository } from './notifications_repository'

const orderNews = (payload: unknown) => ({ data: JSON.stringify({ payload }), title: 'En camino' })

function create(launchMessage?: PushMessage) {
  vi.useFakeTimers()
  let connect = (_isConnected: boolean) => {}
  const connectivity = {
    check: async () => true,
    listen: (listener: (isConnected: boolean) => void) => ((connect = listener), () => {}),
  }
  let arrive = (_message: PushMessage) => {}
  let tap = arrive
  const onMessage = vi.spyOn(device.pushMessages, 'onMessage')
  onMessage.mockImplementation((listener) => ((arrive = listener), () => {}))
  vi.spyOn(device.pushMessages, 'onTap').mockImplementation((listener) => ((tap = listener), () => {}))
  vi.spyOn(device.pushMessages, 'getLaunchMessage').mockResolvedValue(launchMessage)
  const getToken = vi.spyOn(device.pushMessages, 'getToken').mockResolvedValue('token')
  const heard: unknown[] = []
  const repository = new NotificationsRepository(new InternetCubit(connectivity), {
    onOrderNews: ({ title }, order) => heard.push([title, order]),
    onOrderTap: (order) => heard.push(order),
    onLinkTap: async (url) => void heard.push(url),
  })
  return {
    repository,
    heard,
    getToken,
    onMessage,
    connect: () => connect(true),
    arrive: (message: PushMessage) => arrive(message),
    tap: (message: PushMessage) => tap(message),
  }
}

test('news of an order reach the order; a tap opens the link before the order, and nothing opens nothing', async () => {
  const { repository, heard, arrive, tap, onMessage } = create()
  await repository.initNotifications()
  await repository.initNotifications()
  for (const payload of [{ _id: '7' }, undefined]) arrive(orderNews(payload))
  arrive({ data: '{' })
  tap({ ...orderNews({ _id: '8' }), url: 'https://a.pa' })
  tap(orderNews({ _id: '9' }))
  tap({})
  tap({ data: '{' })
  await vi.advanceTimersByTimeAsync(0)
  expect(heard).toEqual([['En camino', { _id: '7' }], 'https://a.pa', { _id: '9' }])
  expect(onMessage).toHaveBeenCalledTimes(1)
})

test('what launched the app opens once the home page stands', async () => {
  const { repository, heard } = create({ url: 'https://a.pa' })
  void repository.initNotifications()
  await vi.advanceTimersByTimeAsync(6000)
  expect(heard).toEqual([])
  ZuviRouter.router.routes = [{ path: '/home', build: () => null }]
  ZuviRouter.router.go('/home')
  await vi.advanceTimersByTimeAsync(0)
  expect(heard).toEqual(['https://a.pa'])
})

test('without a network messages arrive all the same, and the token is asked for again', async () => {
  const { repository, heard, getToken, connect, arrive } = create()
  getToken.mockRejectedValueOnce(new Error('offline'))
  await repository.initNotifications()
  arrive(orderNews({ _id: '7' }))
  expect(heard).toHaveLength(1)
  connect()
  await vi.advanceTimersByTimeAsync(0)
  expect(getToken).toHaveBeenCalledTimes(2)
  expect([await repository.getMyToken(), device.store.read('fcmToken')]).toEqual(['token', 'token'])
  expect(getToken).toHaveBeenCalledTimes(2)
})
