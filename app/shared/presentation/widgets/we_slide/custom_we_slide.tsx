import { useLayoutEffect, useRef, type ReactNode } from 'react'
import styles from './custom_we_slide.module.css'
import type { WeSlidePositionController } from './we_slide_position_controller'

/** How long after its last move the panel counts as resting. */
const restMs = 100

interface CustomWeSlideProps {
  /** The same for as long as the panel is there. */
  controller: WeSlidePositionController
  /** What lies behind the panel and gives way to it. */
  header: ReactNode
  panel: ReactNode
  /** The height of the panel when it is low, and when it is high. */
  minHeight: number
  maxHeight: number
  backgroundColor?: string
  /** How far the header moves up until the panel is high, and how much of it fades. */
  slideFactor?: number
  fadeFactor?: number
}

/** A panel that rises over what lies behind it. */
export function CustomWeSlide({
  controller,
  header,
  panel,
  minHeight,
  maxHeight,
  backgroundColor = 'transparent',
  slideFactor = 0.2,
  fadeFactor = 0,
}: CustomWeSlideProps) {
  const headerBox = useRef<HTMLDivElement>(null)
  const panelBox = useRef<HTMLDivElement>(null)

  useLayoutEffect(() => {
    let rest: ReturnType<typeof setTimeout>
    const place = () => {
      const { position } = controller
      const hidden = (1 - position) * (maxHeight - minHeight)
      const { style } = panelBox.current!
      // While it moves, the panel has its full height and only its place changes, which costs no layout. At rest it ends
      // where the screen does, so that its content can be scrolled to the end.
      style.height = `${maxHeight}px`
      style.translate = `0 ${hidden}px`
      clearTimeout(rest)
      rest = setTimeout(() => (style.height = `${maxHeight - hidden}px`), restMs)

      headerBox.current!.style.opacity = `${1 - position * fadeFactor}`
      headerBox.current!.style.translate = `0 calc((100% - 100cqh) * ${(position * slideFactor) / 2})`
    }
    place()
    const stop = controller.listen(place)
    return () => {
      stop()
      clearTimeout(rest)
    }
  }, [controller, minHeight, maxHeight, slideFactor, fadeFactor])

  return (
    <div className={styles.slide} style={{ backgroundColor }}>
      <div ref={headerBox} className={styles.header}>
        {header}
      </div>
      <div ref={panelBox} className={styles.panel} style={{ top: `calc(100% - ${maxHeight}px)` }}>
        {panel}
      </div>
    </div>
  )
}
