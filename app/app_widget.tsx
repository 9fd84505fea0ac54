import { useEffect } from 'react'
import { RootCubitProvider, rootCubit } from './core/cubit/cubit_provider'
import { injector } from './core/DI/service_locator'
import { device } from './core/device/device'
import { ZuviRouter } from './core/routes/router'
import { RouterView } from './core/routes/router_view'
import { listenToSystemBack } from './core/routes/system_back'
import { AppLockedCubit } from './features/app_lock/presentation/cubit/app_locked_cubit'
import { LockmodalisopenCubit } from './features/app_lock/presentation/cubit/lockmodalisopen_cubit'
import { AppUpdateCubit } from './features/app_update/presentation/cubit/app_update_cubit'
import { LoginCubit } from './features/authentication/presentation/cubit/login_cubit'
import { ValueTypesCubit } from './features/authentication/presentation/cubit/value_types_cubit'
import { DeeplinksCubit } from './features/deeplinks/presentation/cubit/deeplinks_cubit'
import { UrlcubitCubit } from './features/deeplinks/presentation/cubit/urlcubit_cubit'
import { GlobalSettingsCubit } from './features/global_settings/presentation/cubit/global_settings_cubit'
import { SettingsCubit } from './features/global_settings/presentation/cubit/settings_cubit'
import { FavoritesLocationCubit } from './features/location/presentation/cubit/favorites_location_cubit'
import { HomeLocationManagerCubit } from './features/location/presentation/cubit/home_location_manager_cubit'
import { LocationManagerCubit } from './features/location/presentation/cubit/location_manager_cubit'
import { RecentLocationsCubit } from './features/location/presentation/cubit/recent_locations_cubit'
import { CartCubit } from './features/marketplace/cart/presentation/cubit/cart_cubit'
import { BannerLoadingCubit } from './features/marketplace/home/presentation/cubit/banner_loading_cubit'
import { HeadercolorsCubit } from './features/marketplace/home/presentation/cubit/headercolors_cubit'
import { MerchantFilterManagerCubit } from './features/marketplace/home/presentation/cubit/merchant_filter_manager_cubit'
import { TabsnavigationCubit } from './features/marketplace/home/presentation/cubit/tabsnavigation_cubit'
import { SelectedItemCubit } from './features/marketplace/merchant_item/presentation/cubit/selected_item_cubit'
import { MerchantListCorporateCubit } from './features/marketplace/merchants/presentation/cubit/merchant_list_corporate_cubit'
import { MerchantListCorporateItemsCubit } from './features/marketplace/merchants/presentation/cubit/merchant_list_corporate_items_cubit'
import { SelectedMerchantCubit } from './features/marketplace/merchants/presentation/cubit/selected_merchant_cubit'
import { FavoriteLocationFormCubit } from './features/profile/presentation/cubit/favorite_location_form_cubit'
import { FavoriteLocationsListCubit } from './features/profile/presentation/cubit/favorite_locations_list_cubit'
import { UserProfileCorporateCubit } from './features/profile/presentation/cubit/user_profile_corporate_cubit'
import { UserProfileCubit } from './features/profile/presentation/cubit/user_profile_cubit'
import { VersionCubit } from './features/profile/presentation/cubit/version_cubit'
import { SplashCubit } from './features/splash/presentation/cubit/splash_cubit'
import { liftFirstPicture } from './features/splash/presentation/first_picture'
import { InternetCubit } from './shared/presentation/cubit/internet_cubit'
import { ImagePickCubit } from './shared/presentation/cubit/image_pick_cubit'
import { LoadingBtnCubit } from './shared/presentation/cubit/loading_btn_cubit'
import { LocalNotificationsCubit } from './shared/presentation/cubit/local_notifications_cubit'
import { OverlayDialogCubit } from './shared/presentation/cubit/overlay_dialog_cubit'
import { keepFieldInSight } from './utils/keep_field_in_sight'

/** The holders that all views share. */
export const cubits = [
  rootCubit(LockmodalisopenCubit),
  rootCubit(AppUpdateCubit),
  rootCubit(AppLockedCubit),
  rootCubit(LoginCubit, (cubit) => cubit.userValidate()),
  rootCubit(UserProfileCubit, (cubit) => cubit.userCheck()),
  rootCubit(LocationManagerCubit),
  rootCubit(UserProfileCorporateCubit),
  rootCubit(VersionCubit, (cubit) => cubit.packageInfo()),
  rootCubit(ValueTypesCubit),
  rootCubit(SplashCubit),
  rootCubit(SelectedMerchantCubit),
  rootCubit(HeadercolorsCubit),
  rootCubit(TabsnavigationCubit),
  rootCubit(LoadingBtnCubit),
  rootCubit(SelectedItemCubit),
  rootCubit(FavoriteLocationFormCubit),
  rootCubit(FavoritesLocationCubit),
  rootCubit(HomeLocationManagerCubit),
  rootCubit(FavoriteLocationsListCubit),
  rootCubit(CartCubit),
  rootCubit(MerchantFilterManagerCubit),
  rootCubit(ImagePickCubit, (cubit) => cubit.emitLoaded()),
  rootCubit(MerchantListCorporateCubit),
  rootCubit(DeeplinksCubit),
  rootCubit(MerchantListCorporateItemsCubit),
  rootCubit(OverlayDialogCubit),
  rootCubit(RecentLocationsCubit),
  rootCubit(SettingsCubit),
  rootCubit(GlobalSettingsCubit),
  rootCubit(UrlcubitCubit),
  rootCubit(InternetCubit),
  rootCubit(LocalNotificationsCubit),
  rootCubit(BannerLoadingCubit),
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
    keepFieldInSight()
    const start = location.hash.slice(1) || '/'
    if (start !== '/') {
      // The splash does both.
      liftFirstPicture()
      void injector.get(LocationManagerCubit).init()
    }
    ZuviRouter.router.go(start)
  }, [])
  return (
    <RootCubitProvider cubits={cubits}>
      <RouterView stack={ZuviRouter.router} />
    </RootCubitProvider>
  )
}
