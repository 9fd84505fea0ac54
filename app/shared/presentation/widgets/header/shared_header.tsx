import type { ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import { useInsetTop } from '@/app/utils/hooks/use_inset_top'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon, type IconGlyph } from '@/zuvi_ds/icons/icon'
import styles from './shared_header.module.css'

interface SharedHeaderProps {
  title: ReactNode
  onBack: () => void
  leadingIcon?: IconGlyph
  /** From the top of the band down. */
  gradientColors?: readonly [string, string, string]
  /** The ground of the page under its round corners. */
  contentColor?: string
  children: ReactNode
}

/** A page under a coloured band with its title. */
export function SharedHeader({
  title,
  onBack,
  leadingIcon = AppIcons.arrowLeft,
  gradientColors = ['#00c4b3', '#6a9eb8', '#0066cc'],
  contentColor = 'var(--paper)',
  children,
}: SharedHeaderProps) {
  const top = useInsetTop()
  const [first, second, third] = gradientColors
  const offset = top === 0 ? 20 : Math.max(0, top - 16)
  const band = `linear-gradient(${first} ${offset}px, ${second} ${offset + 107}px, ${third} ${offset + 200}px)`
  return (
    <div className={styles.page} style={{ paddingTop: offset, background: band, color: 'white' }}>
      <header className={styles.title}>
        <SharedLeadingIcon icon={leadingIcon} onTap={onBack} />
        <h1 className="one">{title}</h1>
      </header>
      <main className={styles.body} style={{ backgroundColor: contentColor }}>
        {children}
      </main>
    </div>
  )
}

interface SharedHeaderWhiteProps {
  title: string
  onBack: () => void
  /** An arrow in place of the house. */
  showBackArrow?: boolean
  /** Puts the way to help at the end of the title. */
  onTapHelp?: () => void
  children: ReactNode
}

/** The same on white. */
export function SharedHeaderWhite({ title, onBack, showBackArrow, onTapHelp, children }: SharedHeaderWhiteProps) {
  const below = useInsetTop() - 16
  return (
    <div className={styles.page} style={{ paddingTop: below < 0 ? 16 : below, color: 'var(--ink-soft)' }}>
      <header className={styles.title} data-helps={Boolean(onTapHelp)}>
        <SharedLeadingIcon icon={showBackArrow ? AppIcons.arrowLeft : AppIcons.house} onTap={onBack} />
        <h1 className="one">{title}</h1>
        {onTapHelp && (
          <button className={styles.help} onClick={onTapHelp}>
            <Icon icon={AppIcons.help} size={26} color="#49687a" />
            {translate('help')}
          </button>
        )}
      </header>
      <main className={styles.body}>{children}</main>
    </div>
  )
}

function SharedLeadingIcon({ icon, onTap }: { icon: IconGlyph; onTap: () => void }) {
  const label = translate(icon === AppIcons.house ? 'page_home' : 'back')
  return (
    <button className={styles.leading} aria-label={label} onClick={onTap}>
      <Icon icon={icon} size={23} />
    </button>
  )
}
