import type { ReactNode } from 'react'
import styles from './profile_row.module.css'

interface ProfileRowProps {
  image?: string
  /** Some pictures fill their place more than others. */
  imageWidth?: number
  /** In place of the picture. */
  sign?: ReactNode
  text: string
  /** At the end of the row. */
  mark?: ReactNode
  onTap: () => void
}

export function ProfileRow({ image, imageWidth = 28, sign, text, mark, onTap }: ProfileRowProps) {
  return (
    <button className={styles.row} onClick={onTap}>
      <span className={styles.sign}>{sign ?? <img src={image} width={imageWidth} alt="" />}</span>
      <span className="grow">{text}</span>
      {mark}
    </button>
  )
}
