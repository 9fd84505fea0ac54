import type { CSSProperties, Ref } from 'react'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { utilGetCategoryItem } from '../../../utils/util_get_category_item'
import styles from './shared_merchant_category.module.css'

interface SharedMerchantCategoryProps {
  ref?: Ref<HTMLButtonElement>
  label: string
  businessTypeId: string
  /** Names the icon. Without it, the chip stands for all categories. */
  mnemonic?: string
  color: string
  isSelected: boolean
  onTap: () => void
}

/** The chip of a category. The selected one ignores taps. */
export function SharedMerchantCategory({
  ref,
  label,
  businessTypeId,
  mnemonic,
  color,
  isSelected,
  onTap,
}: SharedMerchantCategoryProps) {
  const icon = mnemonic === undefined ? AppIcons.squaresFour : utilGetCategoryItem(businessTypeId, mnemonic)
  return (
    <button
      ref={ref}
      className={`filled ${styles.chip}`}
      style={{ '--biz': color, '--soft': getCategoryBackgroundColor(color) } as CSSProperties}
      aria-pressed={isSelected}
      onClick={isSelected ? undefined : onTap}
    >
      <Icon icon={icon} size={20} />
      {label}
    </button>
  )
}

const backgroundColors: Record<string, string> = {
  '#00C4B3': '#385B6F4D',
  '#0066CC': '#CFE7FF',
  '#00C2FF': '#C2F0FF',
  '#7B77D9': '#E8E7F9',
  '#33CC99': '#DEFFF4',
}

/** The paler shade of a business colour; any other is thinned to 30 %. */
export function getCategoryBackgroundColor(color: string): string {
  return backgroundColors[color] ?? `${color}4D`
}
