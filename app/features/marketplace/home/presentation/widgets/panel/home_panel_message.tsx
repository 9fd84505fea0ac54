import { use, useEffect, type CSSProperties, type ReactNode } from 'react'
import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { PanelContext } from '@/app/shared/presentation/widgets/we_slide/we_slide_position_controller'
import { HeadercolorsCubit } from '../../cubit/headercolors_cubit'
import { PanelScroller } from './panel_scroller'

/** What a home tab says in the place of merchants. */
export function HomePanelMessage({ children }: { children: ReactNode }) {
  return (
    <PanelScroller>
      <PanelMessage>{children}</PanelMessage>
    </PanelScroller>
  )
}

/** A message in the colour of the tab. On low screens the panel rises to make room for it. */
export function PanelMessage({ children }: { children: ReactNode }) {
  const panel = use(PanelContext)
  useEffect(() => {
    if (innerHeight < 800) panel?.moveTo(1)
    return () => panel?.moveTo(0)
  }, [panel])
  const color = useCubitState(HeadercolorsCubit, ({ selectedColor }) => selectedColor)
  return <div style={{ '--biz': color } as CSSProperties}>{children}</div>
}
