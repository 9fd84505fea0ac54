import type { CSSProperties } from 'react'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { Spinner } from '../spinner/spinner'
import styles from './shared_accept_btn.module.css'

export interface SharedAcceptBtnProps {
  text: string
  onTap?: () => void
  isEnabled?: boolean
  /** Shows that something is being done; taps still count unless the button is disabled, too. */
  isLoading?: boolean
  /** Shows that it has been done. */
  showCheck?: boolean
  color?: string
  /** A paler `color`, if not given. */
  disabledColor?: string
  textColor?: string
  loadingColor?: string
  /** Larger texts widen it, a narrower place shrinks it. As wide as its place, if not given. */
  width?: number
  height?: number
  radius?: number
  fontSize?: number
  fontWeight?: number
}

/** The rounded main button of cards, sheets and forms. It keeps its size whatever it shows. */
export function SharedAcceptBtn({
  text,
  onTap,
  isEnabled = true,
  isLoading = false,
  showCheck = false,
  color = 'var(--biz)',
  disabledColor = `color-mix(in srgb, ${color} 20%, transparent)`,
  textColor = 'var(--paper-low)',
  loadingColor = textColor,
  width,
  height = 53,
  radius = 30,
  fontSize = 22,
  fontWeight = 600,
}: SharedAcceptBtnProps) {
  const style: CSSProperties = {
    width,
    minWidth: width && 'fit-content',
    // Large texts may need two lines.
    height: 'fit-content',
    minHeight: height,
    borderRadius: radius,
    background: isEnabled ? color : disabledColor,
    color: textColor,
    fontSize,
    fontWeight,
  }
  return (
    <button
      className={`pill ${styles.button}`}
      style={style}
      disabled={!isEnabled}
      aria-busy={isLoading}
      aria-label={isLoading || showCheck ? text : undefined}
      onClick={onTap}
    >
      {isLoading ? <Spinner color={loadingColor} /> : showCheck ? <Icon icon={AppIcons.check} size={30} /> : text}
    </button>
  )
}
