const tappable = 'button, a, label, [role=button]'

/** How far a finger that rests may move, in px. */
const slop = 15

/**
 * Has buttons answer also to a finger that rests on them, as those of other apps do. A browser takes it for a long press
 * after half a second, and then drops the tap.
 */
export function answerLongTaps(): void {
  let press: PointerEvent | undefined
  addEventListener('pointerdown', () => (press = undefined), true)
  addEventListener('contextmenu', (event) => (press = event as PointerEvent), true)
  addEventListener('pointerup', ({ clientX, clientY }) => {
    if (press?.pointerType !== 'touch') return
    if (Math.hypot(clientX - press.clientX, clientY - press.clientY) > slop) return
    const button = document.elementFromPoint(clientX, clientY)?.closest<HTMLElement>(tappable)
    if (button?.contains(press.target as Node)) button.click()
  })
}
