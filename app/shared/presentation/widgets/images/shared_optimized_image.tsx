import { useEffect, useRef, useState, type CSSProperties, type ReactNode } from 'react'
import { wait } from '@/app/utils/time/wait'
import { Spinner } from '../spinner/spinner'
import styles from './shared_optimized_image.module.css'

const retries = 3

export type ImageLoadState = 'loading' | 'completed' | 'failed'

interface SharedOptimizedImageProps {
  url: string
  width: CSSProperties['width']
  height: CSSProperties['height']
  fit?: CSSProperties['objectFit']
  /** What a screen reader says; a picture without it only decorates. */
  label?: string
  onLoadStateChanged?: (state: ImageLoadState) => void
  /** Stands in for a picture that can't be had; without it the place stays empty. */
  errorWidget?: ReactNode
  /** Stands in for a picture that is on its way; without it a spinner turns. */
  progressWidget?: ReactNode
  /** Whether the picture is fetched only when it comes near the screen. */
  loading?: 'eager' | 'lazy'
  progressSize?: number
  circularProgressColor?: string
}

/** A picture from the network. Where it fails it stays away until its view is made anew. */
export function SharedOptimizedImage(props: SharedOptimizedImageProps) {
  return <Picture key={props.url} {...props} />
}

function Picture({
  url,
  width,
  height,
  fit = 'cover',
  label = '',
  onLoadStateChanged,
  errorWidget,
  progressWidget,
  loading = 'lazy',
  progressSize = 20,
  circularProgressColor = 'white',
}: SharedOptimizedImageProps) {
  const [attempt, setAttempt] = useState(0)
  const [isSlow, setIsSlow] = useState(false)
  const [isFailed, setIsFailed] = useState(false)
  const isSettled = useRef(false)

  // Most pictures of a list are there at once. Drawing them again, or a spinner for each, would slow down its scrolling.
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(!isSettled.current), 150)
    return () => clearTimeout(timer)
  }, [])

  const settle = (state: ImageLoadState) => {
    isSettled.current = true
    setIsSlow(false)
    setIsFailed(state === 'failed')
    onLoadStateChanged?.(state)
  }
  const retry = async () => {
    if (attempt === retries) return settle('failed')
    await wait(100)
    setAttempt(attempt + 1)
  }
  if (isFailed && errorWidget !== undefined) return errorWidget
  return (
    <span className={styles.box} style={{ width, height }}>
      {isSlow && (
        // What the picture belongs to is named without it.
        <span className={styles.progress} aria-hidden>
          {progressWidget ?? <Spinner size={progressSize} stroke={2.5} color={circularProgressColor} />}
        </span>
      )}
      {!isFailed && (
        <img
          key={attempt}
          src={url}
          alt={label}
          decoding="async"
          loading={loading}
          style={{ objectFit: fit }}
          onLoad={() => settle('completed')}
          onError={() => void retry()}
        />
      )}
    </span>
  )
}
