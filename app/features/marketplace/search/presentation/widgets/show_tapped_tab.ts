import type { MouseEvent } from 'react'

/** Moves a row of tabs so that the tapped one is seen whole, and its neighbours with it. */
export function showTappedTab({ target }: MouseEvent): void {
  const tab = (target as Element).closest('button')
  tab?.scrollIntoView({ behavior: 'smooth', block: 'nearest', inline: 'center' })
}
