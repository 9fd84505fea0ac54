import { useEffect, useRef, useState, type CSSProperties, type ReactNode } from 'react'
import styles from './custom_ribbon.module.css'
import { RibbonLocation, ribbonPath } from './ribbon_path'

interface CustomRibbonProps {
  /** How far from the corner the ribbon's two edges are. */
  nearLength: number
  farLength: number
  title: string
  titleStyle?: CSSProperties
  color: string
  location?: RibbonLocation
  children: ReactNode
}

/** Lays a ribbon with a title across a corner of what it holds. */
export function CustomRibbon({
  nearLength,
  farLength,
  title,
  titleStyle,
  color,
  location = RibbonLocation.topStart,
  children,
}: CustomRibbonProps) {
  const box = useRef<HTMLDivElement>(null)
  const [size, setSize] = useState({ width: 0, height: 0 })
  useEffect(() => {
    const observer = new ResizeObserver(([entry]) => {
      if (entry) setSize({ width: entry.contentRect.width, height: entry.contentRect.height })
    })
    observer.observe(box.current!)
    return () => observer.disconnect()
  }, [])

  const { points, center } = ribbonPath({ ...size, lengths: [nearLength, farLength], location })
  const outline = points.map(([x, y]) => `${x}px ${y}px`).join()
  const rises = location === RibbonLocation.topStart || location === RibbonLocation.bottomEnd
  return (
    <div ref={box} className={styles.box}>
      {children}
      {size.width > 0 && (
        <div className={styles.ribbon}>
          <div className={styles.band} style={{ backgroundColor: color, clipPath: `polygon(${outline})` }} />
          <span
            className={styles.title}
            style={{ ...titleStyle, left: center[0], top: center[1], rotate: rises ? '-45deg' : '45deg' }}
          >
            {title}
          </span>
        </div>
      )}
    </div>
  )
}
