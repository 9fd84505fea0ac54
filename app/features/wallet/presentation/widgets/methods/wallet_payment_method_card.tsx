import type { ComponentProps } from 'react'
import styles from './wallet_payment_method_card.module.css'

interface WalletPaymentMethodCardProps extends ComponentProps<'button'> {
  borderColor?: string
  backgroundColor?: string
}

/** The box of one payment method. */
export function WalletPaymentMethodCard({
  borderColor = 'var(--line-strong)',
  backgroundColor,
  ...button
}: WalletPaymentMethodCardProps) {
  return <button {...button} className={styles.card} style={{ borderColor, backgroundColor }} />
}
