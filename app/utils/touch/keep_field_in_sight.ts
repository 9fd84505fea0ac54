import { device } from '@/app/core/device/device'
import { findFieldInUse } from './close_keyboard'

/** Keeps the field that is being filled in above the keyboard: when that opens, at a tap, and while the field grows. */
export function keepFieldInSight(): void {
  const show = () => {
    if (device.keyboard.state > 0) findFieldInUse()?.scrollIntoView({ block: 'nearest' })
  }
  // The page has made room for the keyboard by then.
  const showSoon = () => void requestAnimationFrame(show)
  device.keyboard.listen(showSoon)
  addEventListener('click', showSoon)
  addEventListener('input', showSoon)
}
