import { useEffect, useEffectEvent } from 'react'
import { device } from '@/app/core/device/device'

/** Calls back whenever the customer returns to the app. */
export function useResumed(onResumed: () => void): void {
  const resume = useEffectEvent(onResumed)
  useEffect(
    () =>
      device.lifecycle.listen((state) => {
        if (state === 'resumed') resume()
      }),
    [],
  )
}
