import { useEffect, useRef, useState, type CSSProperties, type ReactNode, type UIEvent } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { CustomWeSlide } from '@/app/shared/presentation/widgets/we_slide/custom_we_slide'
import {
  PanelContext,
  WeSlidePositionController,
} from '@/app/shared/presentation/widgets/we_slide/we_slide_position_controller'
import { useDebounced } from '@/app/utils/hooks/use_debounced'
import { useInsetTop } from '@/app/utils/hooks/use_inset_top'
import { useWindowSize } from '@/app/utils/hooks/use_window_size'
import { panelSizes } from '../../../utils/panel_sizes'
import { LoQueQuierasCubit } from '../../cubit/lo_que_quieras_cubit'
import { HomeBannersCarousel } from '../banners/home_banners_carousel'
import styles from './merchant_body.module.css'

/** The panel is high when its content has scrolled this far, in px. */
const rise = 100

interface MerchantBodyProps {
  color: string
  children: ReactNode
}

/** A home tab: its banners, and before them the panel with its content, which rises with whatever scrolls in it. */
export function MerchantBody({ color, children }: MerchantBodyProps) {
  const [panelController] = useState(() => new WeSlidePositionController())
  const { banners, lowered, raised } = usePanelSizes()
  const follow = useScrollFollow(panelController)
  return (
    <CustomWeSlide
      controller={panelController}
      header={
        <div className={styles.banners} style={{ height: banners }}>
          <HomeBannersCarousel color={color} panelController={panelController} />
        </div>
      }
      panel={
        <div className={styles.panel} style={{ '--rise': `${rise}px` } as CSSProperties} onScrollCapture={follow}>
          <PanelContext value={panelController}>{children}</PanelContext>
        </div>
      }
      minHeight={lowered}
      maxHeight={raised}
      backgroundColor={color}
      slideFactor={0.2}
      fadeFactor={0.5}
    />
  )
}

/** The same until its content is drawn. */
export function BareMerchantBody() {
  const { lowered } = usePanelSizes()
  return <div className={`${styles.panel} ${styles.bare}`} style={{ height: lowered }} />
}

function usePanelSizes() {
  const { width, height } = useWindowSize()
  return panelSizes(width, height - useInsetTop())
}

/** What scrolls raises the panel. While the finger moves, the errand button makes room. */
function useScrollFollow(panelController: WeSlidePositionController) {
  const errandButton = useCubit(LoQueQuierasCubit)
  const unfold = useDebounced<void>(() => errandButton.expandedButton(), 200)
  const offsets = useRef(new WeakMap<EventTarget, number>())
  useEffect(() => errandButton.expandedButton(), [errandButton])

  return ({ target }: UIEvent) => {
    const before = offsets.current.get(target) ?? 0
    const { scrollTop: offset } = target as Element
    // Rows scroll sideways.
    if (offset === before) return
    offsets.current.set(target, offset)
    // Still in this frame, but only when all who listen have read their offsets: a changed page has to be laid out first.
    requestAnimationFrame(() => {
      const { position } = panelController
      const wanted = Math.min(offset / rise, 1)
      const next = offset > before ? Math.max(position, wanted) : Math.min(position, wanted)
      if (next !== position) panelController.moveTo(next)
      errandButton.contractButton()
      unfold()
    })
  }
}
