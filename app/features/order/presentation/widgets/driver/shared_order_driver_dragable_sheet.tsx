import { useRef, useState, useSyncExternalStore, type ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import { CustomWeSlide } from '@/app/shared/presentation/widgets/we_slide/custom_we_slide'
import { WeSlidePositionController } from '@/app/shared/presentation/widgets/we_slide/we_slide_position_controller'
import styles from './shared_order_driver_dragable_sheet.module.css'
import { rests, usePullPanel } from './use_pull_panel'

const foldedHeight = 140

interface SharedOrderDriverDragableSheetProps {
  /** Is given how much of it the panel covers, as long as that lets anything be seen. */
  map: (coveredHeight: number) => ReactNode
  /** Who brings the order, if that is to be shown. */
  card?: ReactNode
  children: ReactNode
}

/** A map under a panel that goes with the finger and rests folded, half open or over the whole screen. */
export function SharedOrderDriverDragableSheet({ map, card, children }: SharedOrderDriverDragableSheetProps) {
  // It stands where its placeholder stood.
  const [controller] = useState(() => new WeSlidePositionController(rests.half))
  const [screenHeight] = useState(innerHeight)
  const travel = screenHeight - foldedHeight
  const isFolded = useSyncExternalStore(controller.listen, () => controller.position < 0.05)
  return (
    <>
      <div className={styles.map}>
        {map(foldedHeight + (isFolded ? 0 : rests.half * travel))}
        {/* It takes no touches under the open panel: a tap on it folds the panel. */}
        {!isFolded && <div className={styles.cover} onClick={() => controller.glideTo(rests.folded)} />}
      </div>
      <div className={styles.layer}>
        <CustomWeSlide
          controller={controller}
          header={null}
          minHeight={foldedHeight}
          maxHeight={screenHeight}
          panel={
            <Panel controller={controller} travel={travel} hasCard={Boolean(card)}>
              {card}
              <div className={styles.details}>{children}</div>
            </Panel>
          }
        />
      </div>
    </>
  )
}

interface PanelProps {
  controller: WeSlidePositionController
  /** How far it moves from its lowest to its highest place. */
  travel: number
  hasCard: boolean
  children: ReactNode
}

function Panel({ controller, travel, hasCard, children }: PanelProps) {
  const panel = useRef<HTMLElement>(null)
  const content = useRef<HTMLDivElement>(null)
  const isHigh = useSyncExternalStore(controller.listen, () => controller.position >= 0.7)
  usePullPanel({ panel, content, controller, travel })

  const moveOn = () => {
    const { position } = controller
    controller.glideTo(position >= 0.4 && position < 0.5 ? rests.full : rests.half)
    content.current!.scrollTo({ top: 0, behavior: 'smooth' })
  }
  return (
    <section ref={panel} className={styles.panel} data-is-high={isHigh}>
      <button
        className={styles.handle}
        data-has-card={hasCard}
        aria-label={translate('order_details')}
        aria-expanded={isHigh}
        onClick={moveOn}
      />
      <div ref={content} className={styles.content}>
        {children}
      </div>
    </section>
  )
}
