import { translate } from '@/app/core/localization/translate'
import type { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'
import { Struck } from '@/app/shared/presentation/widgets/text/struck'
import { money } from '@/app/utils/text/money'
import styles from './merchant_details_item_price.module.css'

interface MerchantDetailsItemPriceProps {
  item: MerchantItemModel
  /** Where there is little room, the prices may stand above each other. */
  wrap?: boolean
}

/** What an item costs, and what it cost before its sale. */
export function MerchantDetailsItemPrice({ item, wrap = false }: MerchantDetailsItemPriceProps) {
  const { isSale, price, salePrice } = item
  return (
    <span className={styles.price} data-wrap={wrap}>
      {isSale ? (
        <>
          <Struck meaning={translate('price_before')}>{money(price)}</Struck>
          <b>{money(salePrice)}</b>
        </>
      ) : (
        money(price)
      )}
    </span>
  )
}
