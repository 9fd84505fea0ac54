import type { ReactNode } from 'react'
import { WalletCheckIcon } from '@/app/shared/presentation/widgets/buttons/wallet_check_icon'
import styles from './check_row.module.css'

interface CheckRowProps {
  /** One of several, or a choice of its own. */
  role: 'radio' | 'checkbox'
  isChecked: boolean
  onTap: () => void
  leading?: ReactNode
  children: ReactNode
}

/** A row that is chosen by a tap anywhere on it. */
export function CheckRow({ role, isChecked, onTap, leading, children }: CheckRowProps) {
  return (
    <button className={styles.row} role={role} aria-checked={isChecked} onClick={onTap}>
      {leading}
      <span className="grow">{children}</span>
      <WalletCheckIcon color="var(--brand)" isSelected={isChecked} />
    </button>
  )
}
