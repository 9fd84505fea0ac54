import styles from './icon.module.css'

/** A picture of one of the app's icon fonts. */
export interface IconGlyph {
  readonly font: 'AppIcons' | 'CategoriasZuvi'
  readonly codePoint: number
}

interface IconProps {
  icon: IconGlyph
  /** Width and height. */
  size?: number
  /** That of the text around it, if not given. */
  color?: string
  /** What a screen reader says. Without it the icon is decoration. */
  label?: string
  className?: string
}

export function Icon({ icon, size = 24, color, label, className = '' }: IconProps) {
  return (
    <span
      className={`${styles.icon} ${className}`}
      style={{ fontFamily: icon.font, fontSize: size, color }}
      role={label ? 'img' : undefined}
      aria-label={label}
      aria-hidden={!label}
    >
      {String.fromCodePoint(icon.codePoint)}
    </span>
  )
}
