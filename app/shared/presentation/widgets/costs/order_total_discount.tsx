import {
  getDiscountBackgroundColor,
  getDiscountTextColor,
} from '@/app/features/marketplace/merchants/utils/discount_colors'
import { utilGetDynamicTexts, utiListReplaces } from '@/app/utils/calls/util_settings_messages'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './order_total_discount.module.css'

interface OrderTotalDiscountProps {
  /** That of the merchant's business. */
  color: string
  totalDiscount: number
  textKey:
    | 'market_order_in_progress_total_discount'
    | 'market_order_completed_total_discount'
    | 'market_checkout_total_discount'
}

/** What the promotions save on an order. */
export function OrderTotalDiscount({ color, totalDiscount, textKey }: OrderTotalDiscountProps) {
  if (totalDiscount === 0) return null
  const saved = { keyReplace: '{total_discount}', replace: totalDiscount.toFixed(2) }
  return (
    <p
      className={styles.discount}
      style={{ color: getDiscountTextColor(color), backgroundColor: getDiscountBackgroundColor(color) }}
    >
      <Icon icon={AppIcons.sealPercent} size={20} />
      <span className="one">{utiListReplaces([saved], utilGetDynamicTexts(textKey))}</span>
    </p>
  )
}
