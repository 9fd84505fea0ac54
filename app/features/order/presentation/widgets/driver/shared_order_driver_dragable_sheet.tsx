import { useEffect, useRef, useState, useSyncExternalStore, type ReactNode } from 'react'
import { device } from '@/app/core/device/device'
import { translate } from '@/app/core/localization/translate'
import { CustomWeSlide } from '@/app/shared/presentation/widgets/we_slide/custom_we_slide'
import { WeSlidePositionController } from '@/app/shared/presentation/widgets/we_slide/we_slide_position_controller'
import { useWindowSize } from '@/app/utils/hooks/use_window_size'
import styles from './shared_order_driver_dragable_sheet.module.css'
import { rests, usePullPanel } from './use_pull_panel'

const foldedHeight = 140

/** What the half-open panel has to leave of the map. */
const leastMapHeight = 100

interface SharedOrderDriverDragableSheetProps {
  /** Is given how much of it the panel covers, as long as that lets anything be seen. */
  map: (coveredHeight: number) => ReactNode
  /** Nobody is on the way any more. */
  isOver: boolean
  /** Who brings the order, if that is to be shown. */
  card?: ReactNode
  children: ReactNode
}

/**
 * A map under a panel that goes with the finger and rests folded, half open or over the whole screen. Where notices leave
 * no room for both, the panel folds; once there is nothing to follow, the map goes instead.
 */
export function SharedOrderDriverDragableSheet({ map, isOver, card, children }: SharedOrderDriverDragableSheetProps) {
  // It stands where its placeholder stood.
  const [controller] = useState(() => new WeSlidePositionController(rests.half))
  const { height: screenHeight } = useWindowSize()
  const travel = screenHeight - foldedHeight
  const halfOpenHeight = foldedHeight + rests.half * travel
  const isFolded = useSyncExternalStore(controller.listen, () => controller.position < 0.05)

  const area = useRef<HTMLDivElement>(null)
  const [hasRoom, setHasRoom] = useState(true)
  useEffect(() => {
    const observer = new ResizeObserver(([entry]) => {
      const height = entry!.contentRect.height + device.keyboard.state
      setHasRoom(height >= halfOpenHeight + leastMapHeight)
    })
    observer.observe(area.current!)
    return () => observer.disconnect()
  }, [halfOpenHeight])
  useEffect(() => {
    controller.glideTo(hasRoom ? rests.half : rests.folded)
  }, [controller, hasRoom])

  const hasMap = hasRoom || !isOver
  const details = (
    <>
      {card}
      <div className={styles.details}>{children}</div>
    </>
  )
  return (
    <>
      <div ref={area} className={styles.area} data-has-map={hasMap}>
        {hasMap ? map(isFolded ? foldedHeight : halfOpenHeight) : details}
        {/* The map takes no touches under the open panel: a tap on it folds the panel. */}
        {hasMap && !isFolded && <div className={styles.cover} onClick={() => controller.glideTo(rests.folded)} />}
      </div>
      {hasMap && (
        <div className={styles.layer}>
          <CustomWeSlide
            controller={controller}
            header={null}
            minHeight={foldedHeight}
            maxHeight={screenHeight}
            panel={
              <Panel controller={controller} travel={travel} isOver={isOver} hasCard={Boolean(card)}>
                {details}
              </Panel>
            }
          />
        </div>
      )}
    </>
  )
}

interface PanelProps {
  controller: WeSlidePositionController
  /** How far it moves from its lowest to its highest place. */
  travel: number
  isOver: boolean
  hasCard: boolean
  children: ReactNode
}

function Panel({ controller, travel, isOver, hasCard, children }: PanelProps) {
  const panel = useRef<HTMLElement>(null)
  const content = useRef<HTMLDivElement>(null)
  const isHigh = useSyncExternalStore(controller.listen, () => controller.position >= 0.7)
  usePullPanel({ panel, content, controller, travel })
  // What has come of the order is told above the panel. Its photos would scroll the details on, and so pull them up again.
  useEffect(() => {
    if (!isOver || controller.position <= rests.half) return
    content.current!.scrollTo({ top: 0 })
    controller.glideTo(rests.half)
  }, [controller, isOver])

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
