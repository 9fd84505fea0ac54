import { useEffect, useRef, type FocusEvent, type RefObject } from 'react'
import type { StackEntry } from './page_stack'

const focus = (element: HTMLElement) => element.focus({ preventScroll: true })

/** The last one that Tab gets to. */
const lastStopOf = (layer: HTMLElement) =>
  Array.from(layer.querySelectorAll<HTMLElement>('button, input, textarea, iframe, [tabindex]')).findLast(
    (stop) => stop.tabIndex >= 0 && !stop.matches(':disabled, [inert], [inert] *') && stop.checkVisibility(),
  )

interface LayerFocus {
  kind: StackEntry['kind']
  /** Whether keys and screen readers may get here. */
  isReachable: boolean
  /** The layer that the focus is kept in, shared by all. */
  keeperRef: RefObject<HTMLElement | null>
}

/**
 * The focus comes along to what opens on top and returns to where it was, so that screen readers say the title of what is
 * new. What is covered may still be in sight, but no key gets there. Gives what has to hear of each focus in the layer.
 */
export function useLayerFocus(layer: RefObject<HTMLElement | null>, { kind, isReachable, keeperRef }: LayerFocus) {
  const last = useRef<HTMLElement>(null)
  const isBar = kind === 'bar'
  const isDialog = kind === 'dialog' || kind === 'sheet'

  useEffect(() => {
    const own = layer.current
    if (!isReachable || isBar || !own) return
    keeperRef.current = own

    // Dialogs are called by their title already.
    const findTitle = () => {
      const title = isDialog ? null : own.querySelector('h1')
      if (title) title.tabIndex = -1
      return title
    }
    const lateTitle = new MutationObserver(() => {
      const title = findTitle()
      if (!title) return
      lateTitle.disconnect()
      if (document.activeElement === own) focus(title)
    })
    // A dialog may go on to its next step by what the customer has just tapped, and is called anew by then.
    const nextStep = new MutationObserver(() => {
      if (document.activeElement === document.body && last.current?.isConnected === false) focus(own)
    })
    if (isDialog) nextStep.observe(own, { childList: true, subtree: true })
    if (!own.contains(document.activeElement)) {
      if (last.current) focus(last.current)
      // That may be gone by now, or disabled.
      if (document.activeElement !== last.current) focus(findTitle() ?? own)
      if (!isDialog && document.activeElement === own) lateTitle.observe(own, { childList: true, subtree: true })
    }
    return () => {
      lateTitle.disconnect()
      nextStep.disconnect()
      keeperRef.current = null
      if (own.contains(document.activeElement)) (document.activeElement as HTMLElement).blur()
      // Whoever has closed the keyboard doesn't want it back.
      else if (last.current?.matches('input, textarea')) last.current = null
    }
  }, [layer, isReachable, isBar, isDialog, keeperRef])

  return ({ target, relatedTarget }: FocusEvent<HTMLElement>) => {
    const keeper = keeperRef.current
    if (isReachable) last.current = target
    else if (!keeper) target.blur()
    // Before its first stop comes its last.
    else if (keeper.contains(relatedTarget)) (lastStopOf(keeper) ?? keeper).focus()
    else focus(keeper)
  }
}
