import type { MouseEvent } from 'react'
import { takeNoHastyTaps } from '@/app/utils/touch/take_no_hasty_taps'

/** Moves a row of tabs so that the tapped one is seen whole, and its neighbours with it. */
export function showTappedTab({ target, currentTarget: row }: MouseEvent<HTMLElement>): void {
  const tab = (target as Element).closest('button')
  // A hasty tap that no tab takes hits the row, and must not keep it closed.
  if (!tab) return
  tab.scrollIntoView({ behavior: 'smooth', block: 'nearest', inline: 'center' })
  if (row.scrollWidth > row.clientWidth) takeNoHastyTaps(row)
}
