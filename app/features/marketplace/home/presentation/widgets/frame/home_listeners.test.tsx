// @vitest-environment happy-dom
import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { beforeEach, expect, test, vi } from 'vitest'
import { RootCubitProvider } from '@/app/core/cubit/cubit_provider'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { LocalNotificationsCubit } from '@/app/features/marketplace/shared/presentation/cubit/local_notifications_cubit'
import { pages } from '../../../pages'
import { HomeListeners } from './home_listeners'

const { router } = ZuviRouter
router.routes = pages
const kinds = () => router.state.map(({ kind }) => kind)
const notifications = new LocalNotificationsCubit()

beforeEach(async () => {
  vi.useFakeTimers()
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
  vi.spyOn(device.connectivity, 'check').mockResolvedValue(true)
  injector.registerSingleton(LocalNotificationsCubit, notifications)
  router.go('/home')
  const root = createRoot(document.body)
  await act(async () =>
    root.render(
      <RootCubitProvider>
        <HomeListeners />
      </RootCubitProvider>,
    ),
  )
  return () => act(async () => root.unmount())
})

test('each confirmation shows half a second after it came', async () => {
  notifications.showNotification({ message: 'one' })
  await vi.advanceTimersByTimeAsync(100)
  notifications.showNotification({ message: 'two' })
  await vi.advanceTimersByTimeAsync(390)
  expect(kinds()).toEqual(['fade_page'])
  await vi.advanceTimersByTimeAsync(110)
  expect(kinds()).toEqual(['fade_page', 'bar', 'bar'])
})
