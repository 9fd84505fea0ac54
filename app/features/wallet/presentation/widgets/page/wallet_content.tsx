import type { ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import { useSlidable } from '@/app/shared/presentation/widgets/slidable/slidable'
import styles from './wallet_content.module.css'

interface WalletContentProps {
  picture: ReactNode
  title: string
  subtitle: string
  borderColor?: string
  isDefault?: boolean
  isExpired?: boolean
  /** Stands at the end. */
  trailing: ReactNode
  /** Opens and closes the row around it, if not given. */
  onTap?: () => void
}

/** What a row of the wallet says of a card or an account. */
export function WalletContent({
  picture,
  title,
  subtitle,
  borderColor,
  isDefault = false,
  isExpired = false,
  trailing,
  onTap,
}: WalletContentProps) {
  const { isOpen, setOpen } = useSlidable()
  return (
    <button
      className={styles.row}
      style={{ borderColor }}
      data-is={isExpired ? 'expired' : isDefault ? 'default' : undefined}
      aria-expanded={onTap ? undefined : isOpen}
      onClick={onTap ?? (() => setOpen(!isOpen))}
    >
      {picture}
      <span className="grow">
        <span className={`two ${styles.title}`}>
          {isDefault && translate('predetermined')}
          {title}
        </span>
        <b className="one">{subtitle}</b>
      </span>
      {trailing}
    </button>
  )
}
