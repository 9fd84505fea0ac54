import { device } from '@/app/core/device/device'
import type { PageStack } from './page_stack'

/** What comes has arrived by then. */
const arrivalMs = 350

/** Keeps the phone's own signs at the upper edge readable: white on coloured ground, dark on white pages. */
export function followGroundOfStatusBar(stack: PageStack): void {
  let timer: ReturnType<typeof setTimeout> | undefined
  const follow = () => {
    clearTimeout(timer)
    timer = setTimeout(() => {
      const statusBarIcons = isWhiteAt(innerWidth / 2, 2) ? 'dark' : 'light'
      void device.systemBars.setStyle({ statusBarColor: 'transparent', statusBarIcons, navigationBarColor: 'black' })
    }, arrivalMs)
  }
  stack.listen(follow)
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
