import { use, useEffect, type ReactNode } from 'react'
import { PanelContext } from './merchant_body'
import { PanelScroller } from './panel_scroller'

/** What a home tab says in the place of merchants. On low screens the panel rises to make room for it. */
export function HomePanelMessage({ children }: { children: ReactNode }) {
  const panel = use(PanelContext)
  useEffect(() => {
    if (innerHeight < 800) panel?.moveTo(1)
    return () => panel?.moveTo(0)
  }, [panel])
  return <PanelScroller>{children}</PanelScroller>
}
