import type { CSSProperties, ReactNode } from 'react'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './home_merchant_card_decorator.module.css'

interface HomeMerchantCardDecoratorProps {
  /** Stands out among its neighbours. */
  isTop?: boolean
  color?: string
  /** A promotion, told in the corner. */
  badgeText?: string
  children: ReactNode
}

/** The frame of a merchant's card. */
export function HomeMerchantCardDecorator({ isTop, color, badgeText = '', children }: HomeMerchantCardDecoratorProps) {
  const looks = [styles.card, isTop && styles.top, badgeText && styles.tagged].filter(Boolean).join(' ')
  return (
    <span className={looks} style={{ '--biz': color } as CSSProperties}>
      {children}
      {badgeText && (
        <span className={styles.promo}>
          <Icon icon={AppIcons.tag} size={13} />
          <span className="one">{badgeText.slice(0, 26)}</span>
        </span>
      )}
      {isTop && (
        <span className={styles.star}>
          <Icon icon={AppIcons.star} size={18} />
        </span>
      )}
    </span>
  )
}
