import { useEffect, useEffectEvent } from 'react'
import type { Cubit } from '@/app/core/cubit/cubit'
import { useCubit, useCubitListener } from '@/app/core/cubit/cubit_hooks'
import type { Type } from '@/app/core/DI/service_locator'
import { AppLockedCubit } from '@/app/features/app_lock/presentation/cubit/app_locked_cubit'
import { appLockedCubitListener, listenerLockAppMarketCourier } from '@/app/features/app_lock/utils/app_lock_listeners'
import { AppUpdateCubit } from '@/app/features/app_update/presentation/cubit/app_update_cubit'
import { appUpdateCubitListener } from '@/app/features/app_update/utils/app_update_cubit_listener'

/** Stands in the customer's way while the service is down or the app is too old. */
export function AppListeners() {
  useGate(AppUpdateCubit, appUpdateCubitListener)
  useGate(AppLockedCubit, (state) => {
    void appLockedCubitListener(state)
    listenerLockAppMarketCourier(state)
  })
  return null
}

/** Also hears what the splash has learnt before home was there. */
function useGate<State>(type: Type<Cubit<State>>, listener: (state: State) => void): void {
  const cubit = useCubit(type)
  useCubitListener(type, listener)
  const hearPresent = useEffectEvent(() => listener(cubit.state))
  useEffect(() => hearPresent(), [])
}
