import { device } from '@/app/core/device/device'
import type { PageStack } from './page_stack'

/** What comes has arrived by then, and what had to be loaded first by the second look. */
const looksMs = [350, 1500]

/** Keeps the phone's own signs at the upper edge readable: white on coloured ground, dark on white pages. */
export function followGroundOfStatusBar(stack: PageStack): void {
  let timers: ReturnType<typeof setTimeout>[] = []
  let known: string | undefined
  const look = () => {
    if (device.insets.top === 0) return // they stand beside the app, not on it
    const statusBarIcons = isWhiteAt(innerWidth / 2, 2) ? 'dark' : 'light'
    if (statusBarIcons === known) return
    known = statusBarIcons
    void device.systemBars.setStyle({ statusBarColor: 'transparent', statusBarIcons, navigationBarColor: 'black' })
  }
  const follow = () => {
    timers.forEach(clearTimeout)
    timers = looksMs.map((ms) => setTimeout(look, ms))
  }
  stack.listen(follow)
  device.insets.listen(follow)
  for (const change of ['scrollend', 'transitionend'])
    addEventListener(change, follow, { capture: true, passive: true })
  follow()
}

function isWhiteAt(x: number, y: number): boolean {
  for (const element of document.elementsFromPoint(x, y)) {
    const { backgroundColor, backgroundImage } = getComputedStyle(element)
    if (backgroundImage !== 'none' || element instanceof HTMLImageElement) return false
    const [red = 0, green = 0, blue = 0, alpha = 1] = (backgroundColor.match(/[\d.]+/g) ?? []).map(Number)
    if (alpha > 0.5) return red * 0.3 + green * 0.59 + blue * 0.11 > 200
  }
  return true
}
