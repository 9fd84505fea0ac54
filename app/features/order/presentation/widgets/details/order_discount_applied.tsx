import type { FareDiscounts } from '@/app/features/marketplace/checkout/data/models/fare_discounts'
import type { MerchantDiscounts } from '@/app/features/marketplace/merchants/data/models/merchant_discounts'
import { DiscountBottomSheetContent } from '@/app/features/marketplace/shared/presentation/widgets/merchants/discount_bottom_sheet_content'
import { BottomSheetSize, showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import { utilGetDynamicTexts } from '@/app/utils/calls/util_settings_messages'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { IconListItem } from './icon_list_item'
import styles from './order_discount_applied.module.css'

/** The promotions that made an order cheaper; a tap tells their terms. */
export function OrderDiscountApplied({ discounts }: { discounts: FareDiscounts | undefined }) {
  if (!discounts?.known.length) return null
  const { known, discountsApplied } = discounts
  const label =
    discountsApplied.length === 1 ? 'market_order_discount_applied' : 'market_order_multiple_discount_applied'
  return (
    <button className={styles.discount} onClick={() => showTerms(known)}>
      <IconListItem label={utilGetDynamicTexts(label)}>
        {known.map(({ id, shortOfferText }) => (
          <b key={id}>{shortOfferText}</b>
        ))}
      </IconListItem>
      <Icon icon={AppIcons.info} color="var(--notice)" />
    </button>
  )
}

function showTerms(discounts: readonly MerchantDiscounts[]): void {
  showZuviBottomSheet(() => <DiscountBottomSheetContent discounts={discounts} />, {
    bottomSheetSize: BottomSheetSize.dynamic,
  })
}
