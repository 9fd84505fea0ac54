import type { ReactNode } from 'react'
import exclamation from '@/assets/images/exclamation-grey.png'
import styles from './message_panel.module.css'

interface MessagePanelProps {
  /** A picture of 60 px or an icon; a grey exclamation mark without it. */
  sign?: ReactNode
  message: ReactNode
  /** What helps. */
  wayOut?: ReactNode
  onWayOut?: () => void
  /** Of the way out. */
  color?: string
  /** Something has failed; otherwise there just is nothing. */
  isFailure?: boolean
}

/** Stands in the place of a list or page that has nothing to show: a sign, a sentence, a way out. */
export function MessagePanel({
  sign = <img src={exclamation} alt="" />,
  message,
  wayOut,
  onWayOut,
  color = 'var(--biz)',
  isFailure = false,
}: MessagePanelProps) {
  return (
    <div role={isFailure ? 'alert' : 'status'} className={styles.panel}>
      {sign}
      <p>{message}</p>
      {onWayOut ? (
        <button className="way_out" style={{ color }} onClick={onWayOut}>
          {wayOut}
        </button>
      ) : (
        wayOut
      )}
    </div>
  )
}
