import type { ReactNode } from 'react'
import { AttachmentSelectionType } from '@/app/features/marketplace/merchant_item/data/models/attachment_model'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './merchant_filter_row_text_selection.module.css'

interface MerchantFilterRowTextSelectionProps {
  text: string
  /** One of several, or one by itself. */
  type: AttachmentSelectionType
  leading?: ReactNode
  isSelected: boolean
  /** The sign of the choice stands before the text. */
  isSignFirst?: boolean
  onTap: () => void
}

/** A row to choose by a tap anywhere on it. */
export function MerchantFilterRowTextSelection({
  text,
  type,
  leading,
  isSelected,
  isSignFirst,
  onTap,
}: MerchantFilterRowTextSelectionProps) {
  const role = type === AttachmentSelectionType.radio ? 'radio' : 'checkbox'
  return (
    <button className={styles.row} role={role} aria-checked={isSelected} data-sign-first={isSignFirst} onClick={onTap}>
      {leading}
      <span className="grow">{text}</span>
      <span className={styles.box}>
        <Icon icon={AppIcons.check} size={14} />
      </span>
    </button>
  )
}
