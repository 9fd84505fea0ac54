import { useEffect } from 'react'
import { RootCubitProvider, rootCubit } from './core/cubit/cubit_provider'
import { device } from './core/device/device'
import { ZuviRouter } from './core/routes/router'
import { RouterView } from './core/routes/router_view'
import { listenToSystemBack } from './core/routes/system_back'
import { HeadercolorsCubit } from './features/marketplace/home/presentation/cubit/headercolors_cubit'
import { TabsnavigationCubit } from './features/marketplace/home/presentation/cubit/tabsnavigation_cubit'
import { SelectedItemCubit } from './features/marketplace/merchant_item/presentation/cubit/selected_item_cubit'
import { SelectedMerchantCubit } from './features/marketplace/merchants/presentation/cubit/selected_merchant_cubit'
import { SplashCubit } from './features/splash/presentation/cubit/splash_cubit'
import { liftFirstPicture } from './features/splash/presentation/first_picture'
import { LoadingBtnCubit } from './shared/presentation/cubit/loading_btn_cubit'

/** The holders that all views share. */
export const cubits = [
  rootCubit(SplashCubit),
  rootCubit(HeadercolorsCubit),
  rootCubit(TabsnavigationCubit),
  rootCubit(LoadingBtnCubit),
  rootCubit(SelectedMerchantCubit),
  rootCubit(HeadercolorsCubit),
  rootCubit(TabsnavigationCubit),
  rootCubit(SelectedItemCubit),
]

/** The whole app: its pages, on a phone that never turns. */
export function AppWidget() {
  useEffect(() => {
    void device.systemBars.keepPortrait()
    void device.systemBars.setStyle({
      statusBarColor: 'transparent',
      statusBarIcons: 'light',
      navigationBarColor: 'black',
    })
    listenToSystemBack(ZuviRouter.router)
    const start = location.hash.slice(1) || '/'
    if (start !== '/') liftFirstPicture()
    ZuviRouter.router.go(start)
  }, [])
  return (
    <RootCubitProvider cubits={cubits}>
      <RouterView stack={ZuviRouter.router} />
    </RootCubitProvider>
  )
}
