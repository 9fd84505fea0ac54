import type { ReactNode } from 'react'
import warning from '@/assets/icons/warning-outline.png'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import styles from './note_box.module.css'

interface NoteBoxProps {
  /** An error is pink. */
  tone?: 'notice' | 'error'
  size?: 'small' | 'large'
  /** Stands the sign beside the first line, for what has several paragraphs. */
  isLong?: boolean
  /** Makes the whole box answer a tap. */
  onTap?: () => void
  children: ReactNode
}

/** Tells, within a page, what comes next or what to do. */
export function NoteBox({ tone = 'notice', size = 'large', isLong, onTap, children }: NoteBoxProps) {
  const Box = onTap ? 'button' : 'div'
  const signSize = size === 'small' ? 20 : 23
  return (
    <Box className={styles.note} data-tone={tone} data-size={size} data-long={isLong} onClick={onTap}>
      <TintedImage
        src={warning}
        width={signSize}
        height={signSize}
        color={tone === 'error' ? 'var(--error)' : '#ffa746'}
      />
      {children}
    </Box>
  )
}
