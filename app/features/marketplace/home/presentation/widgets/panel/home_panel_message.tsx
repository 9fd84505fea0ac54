import { use, useEffect, type ReactNode } from 'react'
import { PanelContext } from './merchant_body'
import { PanelScroller } from './panel_scroller'

/** What a home tab says in the place of merchants. */
export function HomePanelMessage({ children }: { children: ReactNode }) {
  return (
    <PanelScroller>
      <PanelMessage>{children}</PanelMessage>
    </PanelScroller>
  )
}

/** On low screens the panel rises to make room for a message in it. */
export function PanelMessage({ children }: { children: ReactNode }) {
  const panel = use(PanelContext)
  useEffect(() => {
    if (innerHeight < 800) panel?.moveTo(1)
    return () => panel?.moveTo(0)
  }, [panel])
  return children
}
