import type { RefObject } from 'react'
import type { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'
import { NearEntries } from '@/app/shared/presentation/widgets/lists/near_entries'
import { MerchantDetailsItemCard } from './merchant_details_item_card'

interface MerchantDetailsItemsProps {
  items: readonly MerchantItemModel[]
  scroller: RefObject<HTMLElement | null>
  /** The first rows are in sight from the start. */
  isFirst?: boolean
}

/** What a merchant sells, in rows of one height. */
export function MerchantDetailsItems({ items, ...rows }: MerchantDetailsItemsProps) {
  const entryHeight = matchMedia('(min-width: 801px)').matches ? 145 : 130
  return (
    <NearEntries
      entries={items}
      buildEntry={(item) => <MerchantDetailsItemCard item={item} />}
      entryHeight={entryHeight}
      {...rows}
    />
  )
}
