import { use } from 'react'
import { TitleIdContext } from '@/app/core/routes/title_id'
import type { MerchantDiscounts } from '@/app/features/marketplace/merchants/data/models/merchant_discounts'
import { SharedHtml } from '@/app/shared/presentation/widgets/text/shared_html'
import { utilGetDynamicTexts, utiListReplaces } from '@/app/utils/calls/util_settings_messages'
import styles from './discount_bottom_sheet_content.module.css'

const classNames = new Map([['terms-body', styles.body]])

/** What promotions promise and ask, for a sheet. */
export function DiscountBottomSheetContent({ discounts }: { discounts: readonly MerchantDiscounts[] }) {
  const titleId = use(TitleIdContext)
  const count = { keyReplace: '{discounts}', replace: `${discounts.length}` }
  return (
    <div className={styles.content}>
      {discounts.length > 1 ? (
        <p id={titleId} className={styles.count}>
          {utiListReplaces([count], utilGetDynamicTexts('market_discount_modal_multiple_discounts_title'))}
        </p>
      ) : (
        <span id={titleId} hidden>
          {discounts[0]?.shortOfferText}
        </span>
      )}
      {discounts.map((discount) => (
        <div key={discount.id} className={styles.terms}>
          <SharedHtml html={termsOf(discount)} classNames={classNames} />
        </div>
      ))}
    </div>
  )
}

function termsOf({ settings, schedule }: MerchantDiscounts): string {
  const { startDate, endDate } = schedule?.currentRange ?? {}
  const dates = startDate &&
    endDate && [
      { keyReplace: '[DATE_AVAILABLE_FROM]', replace: dayOf(startDate) },
      { keyReplace: '[DATE_AVAILABLE_UNTIL]', replace: dayOf(endDate) },
    ]
  return utiListReplaces(dates ?? [], settings?.termsHtml ?? '')
}

/** "31/12/2026" */
const dayOf = (date: Date) => date.toLocaleDateString('en-GB')
