/** How far a finger that rests may move, in px. */
const slop = 15

/**
 * Has everything answer also to a finger that rests on it, as other apps do. After half a second the browser takes that
 * for a long press, and sends no click when the finger is lifted.
 */
export function answerLongTaps(): void {
  let press: PointerEvent | undefined
  let top = 0
  const forget = () => (press = undefined)
  addEventListener('pointerdown', forget, true)
  addEventListener(
    'contextmenu',
    (event) => {
      press = event as PointerEvent
      top = topOf(press)
    },
    true,
  )
  addEventListener('pointermove', ({ clientX, clientY }) => {
    if (press && Math.hypot(clientX - press.clientX, clientY - press.clientY) > slop) forget()
  })
  addEventListener('pointerup', ({ clientX, clientY }) => {
    if (press?.pointerType !== 'touch') return
    // As with every click: what lies under both ends of the touch. The long press has closed the keyboard, which may
    // have moved it meanwhile.
    const end = document.elementFromPoint(clientX, clientY + topOf(press) - top)
    let target = press.target as Element | null
    while (target && !(target instanceof HTMLElement && target.contains(end))) target = target.parentElement
    target?.click()
  })
}

const topOf = ({ target }: Event) => (target as Element).getBoundingClientRect().top
