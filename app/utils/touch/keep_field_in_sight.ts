import { device } from '@/app/core/device/device'

/** Scrolls the field that is being filled in back into sight when the keyboard has taken its place. */
export function keepFieldInSight(): void {
  device.keyboard.listen((height) => {
    if (height > 0) document.activeElement?.scrollIntoView({ block: 'nearest' })
  })
}
