import { DiscountBottomSheetContent } from '@/app/features/marketplace/shared/presentation/widgets/merchants/discount_bottom_sheet_content'
import { BottomSheetSize, showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import { utilGetDynamicTexts } from '@/app/utils/calls/util_settings_messages'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { MerchantDiscounts } from '../../data/models/merchant_discounts'
import { getDiscountBackgroundColor, getDiscountTextColor } from '../../utils/discount_colors'
import styles from './merchant_details_discounts.module.css'

interface MerchantDetailsDiscountsProps {
  discounts: readonly MerchantDiscounts[]
  /** That of the merchant's business. */
  color: string
}

/** The promotions that orders get now, and their terms behind a tap. */
export function MerchantDetailsDiscounts({ discounts, color }: MerchantDetailsDiscountsProps) {
  const valid = discounts.filter(({ isValid }) => isValid)
  if (!valid.length) return null
  return (
    <div className={styles.list}>
      {valid.map((discount) => (
        <button
          key={discount.id}
          className={`filled ${styles.discount}`}
          style={{ color: getDiscountTextColor(color), backgroundColor: getDiscountBackgroundColor(color) }}
          onClick={() => showTerms(discount)}
        >
          <Icon icon={AppIcons.sealPercent} />
          <span className="grow">
            <b className="one">{discount.shortOfferText}</b>
            <span className="one">{utilGetDynamicTexts('discount_info_warning')}</span>
          </span>
          <Icon icon={AppIcons.arrowRight} size={16} />
        </button>
      ))}
    </div>
  )
}

function showTerms(discount: MerchantDiscounts) {
  showZuviBottomSheet(() => <DiscountBottomSheetContent discounts={[discount]} />, {
    bottomSheetSize: BottomSheetSize.dynamic,
    opacity: 0.9,
    title: discount.shortOfferText,
  })
}
