import { useSyncExternalStore } from 'react'
import { device } from '@/app/core/device/device'

/** How much of the upper edge the phone's own bar covers, for places that a style can't tell from `--inset-top`. */
export function useInsetTop(): number {
  return useSyncExternalStore(device.insets.listen, () => device.insets.top)
}
