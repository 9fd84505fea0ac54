import type { CSSProperties, Ref } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { translate } from '@/app/core/localization/translate'
import type { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { utilGetCategoryItem } from '../../../utils/util_get_category_item'
import styles from './shared_merchant_category.module.css'

interface SharedMerchantCategoryProps {
  ref?: Ref<HTMLButtonElement>
  /** Without it, the chip stands for all of them. */
  category?: CategoryModel
  businessTypeId: string
  isSelected: boolean
  onTap: () => void
}

/** The chip of a category. The selected one ignores taps. */
export function SharedMerchantCategory({
  ref,
  category,
  businessTypeId,
  isSelected,
  onTap,
}: SharedMerchantCategoryProps) {
  const color = BusinessTypeConstanst.getColorFromBusinessId(businessTypeId)
  return (
    <button
      ref={ref}
      className={`filled ${styles.chip}`}
      style={{ '--biz': color, '--soft': getCategoryBackgroundColor(color) } as CSSProperties}
      aria-pressed={isSelected}
      onClick={isSelected ? undefined : onTap}
    >
      <Icon
        icon={category ? utilGetCategoryItem(businessTypeId, category.mnemonico ?? '') : AppIcons.squaresFour}
        size={20}
      />
      {category?.name ?? translate('all_categories')}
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
function getCategoryBackgroundColor(color: string): string {
  return backgroundColors[color] ?? `${color}4D`
}
