import { useRef } from 'react'
import { useCubit, useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { InternetCubit } from '@/app/core/internet/internet_cubit'

/** Calls back whenever the phone is online again. */
export function useReconnected(onReconnected: () => unknown): void {
  const internet = useCubit(InternetCubit)
  const wasConnected = useRef(internet.state.hasConnection)
  useCubitListener(InternetCubit, ({ hasConnection }) => {
    if (hasConnection && !wasConnected.current) onReconnected()
    wasConnected.current = hasConnection
  })
}
