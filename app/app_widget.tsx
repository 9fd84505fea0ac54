import { useEffect } from 'react'
import { keepFieldInSight } from '@/app/utils/touch/keep_field_in_sight'
import { keepRingForKeys } from '@/app/utils/touch/keep_ring_for_keys'
import { RootCubitProvider } from './core/cubit/cubit_provider'
import { device } from './core/device/device'
import { injector } from './core/DI/service_locator'
import { ZuviRouter } from './core/routes/router'
import { RouterView } from './core/routes/router_view'
import { followGroundOfStatusBar } from './core/routes/status_bar'
import { listenToSystemBack } from './core/routes/system_back'
import { LocationManagerCubit } from './features/location/presentation/cubit/location_manager_cubit'
import { liftFirstPicture } from './features/splash/presentation/first_picture'
import { pages } from './pages'

/** The whole app: its pages, on a phone that never turns. */
export function AppWidget() {
  useEffect(() => {
    void device.systemBars.keepPortrait()
    followGroundOfStatusBar(ZuviRouter.router)
    listenToSystemBack(ZuviRouter.router)
    keepFieldInSight()
    keepRingForKeys()
    ZuviRouter.router.routes = pages
    const start = location.hash.slice(1) || '/'
    if (start !== '/') {
      // The splash does both.
      liftFirstPicture()
      void injector.get(LocationManagerCubit).init()
    }
    ZuviRouter.router.go(start)
  }, [])
  return (
    <RootCubitProvider>
      <RouterView stack={ZuviRouter.router} />
    </RootCubitProvider>
  )
}
