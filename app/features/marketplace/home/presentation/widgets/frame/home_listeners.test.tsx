// @vitest-environment happy-dom
import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { beforeEach, expect, test, vi } from 'vitest'
import { RootCubitProvider } from '@/app/core/cubit/cubit_provider'
import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { LocalNotificationsCubit } from '@/app/features/marketplace/shared/presentation/cubit/local_notifications_cubit'
import { OverlayDialogCubit } from '@/app/shared/presentation/cubit/overlay_dialog_cubit'
import { pages } from '../../../pages'
import { HomeListeners } from './home_listeners'

const { router } = ZuviRouter
router.routes = pages
const kinds = () => router.state.map(({ kind }) => kind)
const overlay = new OverlayDialogCubit()
const notifications = new LocalNotificationsCubit()

beforeEach(async () => {
  vi.useFakeTimers()
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
  injector.registerSingleton(OverlayDialogCubit, overlay)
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

test('each work uncovers only what it has covered', async () => {
  const uncoverFirst = overlay.activateOverlay('white', 'one')
  void uncoverFirst()
  const uncoverSecond = overlay.activateOverlay('white', 'two')
  await vi.advanceTimersByTimeAsync(250)
  expect(kinds()).toEqual(['fade_page', 'dialog'])
  void uncoverSecond()
  await vi.advanceTimersByTimeAsync(250)
  expect(kinds()).toEqual(['fade_page'])
})

test('uncovering closes nothing else, however short the work was', async () => {
  const uncover = overlay.activateOverlay('white', 'one')
  await vi.advanceTimersByTimeAsync(0)
  void router.show(() => 'Payment failed', { kind: 'sheet' })
  void uncover()
  await vi.advanceTimersByTimeAsync(250)
  expect(kinds()).toEqual(['fade_page', 'sheet'])

  void overlay.activateOverlay('white', 'two')({ pAwait: false })
  await vi.advanceTimersByTimeAsync(0)
  expect(kinds()).toEqual(['fade_page', 'sheet'])
})

test('the system back uncovers the screen, and what closes later closes nothing', async () => {
  void router.push('/x')
  const uncover = overlay.activateOverlay('white', 'one')
  await vi.advanceTimersByTimeAsync(0)
  router.dismiss(router.top!)
  expect(kinds()).toEqual(['fade_page', 'page', 'dialog'])
  router.pop()
  void uncover()
  await vi.advanceTimersByTimeAsync(250)
  expect(kinds()).toEqual(['fade_page', 'page'])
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
