import { memo, useState } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { handleMembershipValidationsOnNavigation } from '@/app/features/marketplace/memberships/utils/membership_gate'
import type { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'
import { utilItemOnItemTapAction } from '@/app/features/marketplace/merchant_item/utils/util_item_on_item_tap_action'
import { SelectedMerchantCubit } from '@/app/features/marketplace/merchants/presentation/cubit/selected_merchant_cubit'
import { MerchantDetailsItemPrice } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_details_item_price'
import { utilGetItemImageUrl } from '@/app/features/marketplace/shared/utils/util_get_item_image_url'
import {
  getScheduleText,
  utilGetDateTimeFromStartAndEndMinutes,
} from '@/app/features/marketplace/shared/utils/util_merchant_timing'
import { utilGetNextCatalog } from '@/app/features/marketplace/shared/utils/util_next_catalog'
import { SharedOptimizedImage } from '@/app/shared/presentation/widgets/images/shared_optimized_image'
import styles from './search_merchant_item_card.module.css'

/** An item above the merchant that sells it. */
export const SearchMerchantItemCard = memo(({ item }: { item: MerchantItemModel }) => {
  const selectedMerchant = useCubit(SelectedMerchantCubit)
  const { merchants: merchant } = item
  const open = () => {
    if (!merchant) return
    const { businessType } = merchant
    const color = businessType ? BusinessTypeConstanst.getColorFromBusinessId(businessType) : '#00C4B3'
    selectedMerchant.selectMerchantAndColor(color, merchant)
    handleMembershipValidationsOnNavigation(() => utilItemOnItemTapAction(true, item), merchant)
  }
  return (
    <button className={styles.card} onClick={open}>
      <SearchHomeItemCardItemInfo item={item} />
      <SearchHomeItemCardMerchantInfo item={item} />
    </button>
  )
})
SearchMerchantItemCard.displayName = 'SearchMerchantItemCard'

function SearchHomeItemCardItemInfo({ item }: { item: MerchantItemModel }) {
  const { name, isOpenItem, isCatalogInSchedule, catalogSchedule } = item
  const [availability] = useState(() => {
    const next = isCatalogInSchedule ? undefined : utilGetNextCatalog(catalogSchedule)
    const times = utilGetDateTimeFromStartAndEndMinutes(next)
    return times && getScheduleText(next, times)
  })
  const image = utilGetItemImageUrl(item)
  return (
    <span className={styles.item} data-open={isOpenItem}>
      <span className={styles.image}>{image && <SharedOptimizedImage url={image} width={60} height={60} />}</span>
      <span className="grow">
        <span className={`two ${styles.name}`}>{name ? name[0]!.toUpperCase() + name.slice(1) : 'NULL'}</span>
        <span className={styles.price}>
          {availability && <span className={styles.availability}>{availability}</span>}
          <MerchantDetailsItemPrice item={item} wrap={Boolean(availability)} />
        </span>
      </span>
    </span>
  )
}

function SearchHomeItemCardMerchantInfo({ item: { merchants: merchant } }: { item: MerchantItemModel }) {
  const icon = merchant?.media?.icon?.url
  const isOpen = !merchant || merchant.merchantStatus === 1
  return (
    <span className={styles.merchant}>
      <span className={styles.icon}>{icon && <SharedOptimizedImage url={icon} width="100%" height="100%" />}</span>
      <span className="grow one">{merchant?.name}</span>
      <span className={isOpen ? styles.open : styles.closed}>
        {translate(isOpen ? 'filters_open' : 'filters_close')}
      </span>
    </span>
  )
}
