import { useLayoutEffect, useState } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import type { CartItem } from '@/app/features/marketplace/cart/data/models/cart_item'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import {
  getScheduleText,
  utilGetDateTimeFromStartAndEndMinutes,
} from '@/app/features/marketplace/shared/utils/util_merchant_timing'
import { utilGetNextCatalog } from '@/app/features/marketplace/shared/utils/util_next_catalog'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { AttachmentModel } from '../../data/models/attachment_model'
import type { MerchantItemModel } from '../../data/models/merchant_item_model'
import { ItemDetailsAttachmentsCubit } from '../cubit/item_details_attachments_cubit'
import { ItemDetailsAddToCartButton } from './item_details_add_to_cart_button'
import { ItemDetailsAttachment } from './item_details_attachment'
import { ItemDetailsItemDescription } from './item_details_item_description'
import { ItemDetailsItemImage } from './item_details_item_image'
import styles from './item_details_loaded_state.module.css'
import { ItemDetailsNameAndShare } from './item_details_name_and_share'
import { ItemDetailsTextAreaField } from './item_details_text_area_field'
import { ItemDetailsUnits } from './item_details_units'

interface ItemDetailsLoadedStateProps {
  item: MerchantItemModel
  merchant: MerchantModel
  color: string
  attachments: readonly AttachmentModel[]
  /** Whether it can be ordered from the merchant at all. */
  isOpen: boolean
  isMarketLocked: boolean
  fromSearch: boolean
  line: CartItem | undefined
}

export function ItemDetailsLoadedState({
  item,
  merchant,
  color,
  attachments,
  isOpen,
  isMarketLocked,
  fromSearch,
  line,
}: ItemDetailsLoadedStateProps) {
  const cubit = useCubit(ItemDetailsAttachmentsCubit)
  // On sale at other hours only.
  const [isOutOfCatalog] = useState(
    () => !item.isCatalogInSchedule && utilGetNextCatalog(item.catalogSchedule) !== undefined,
  )
  const listed = attachments.filter(({ isListed }) => isListed)
  useLayoutEffect(() => {
    for (const group of attachments) if (group.isListed && group.isRequired) cubit.addRequiredAttachment(group)
    if (line) cubit.preloadSelectedAttachments(line, attachments)
  }, [cubit, attachments, line])

  const hasPromotion = item.isSale && merchant.discounts.some(({ isValid }) => isValid)
  return (
    <main className={styles.body}>
      {isOutOfCatalog && <CatalogNotice item={item} merchant={merchant} />}
      <ItemDetailsItemImage item={item} hasPromotion={hasPromotion} />
      <ItemDetailsNameAndShare item={item} merchant={merchant} />
      <ItemDetailsItemDescription item={item} />
      <ItemDetailsUnits item={item} isDisabled={!isOpen} />
      {listed.map((group) => (
        <ItemDetailsAttachment key={group.id} group={group} />
      ))}
      <hr />
      <ItemDetailsTextAreaField value={line?.description} />
      <ItemDetailsAddToCartButton
        uid={line?.uid}
        item={item}
        merchant={merchant}
        color={color}
        isDisabled={!isOpen || isOutOfCatalog}
        fromSearch={fromSearch}
      />
      {!isOpen && !isMarketLocked && (
        <div className={styles.closed} role="status">
          <Icon icon={AppIcons.warning} size={28} color="var(--notice)" />
          {translate('close_merchant')}
        </div>
      )}
    </main>
  )
}

/** Tells that the item can't be had now, and when it can. */
function CatalogNotice({ item, merchant }: { item: MerchantItemModel; merchant: MerchantModel }) {
  const isMerchants = merchant.isInTimeCatalog !== undefined
  const isClosed = isMerchants ? !merchant.isInTimeCatalog : !item.isCatalogInSchedule
  const next = isClosed ? utilGetNextCatalog(isMerchants ? merchant.catalogs : item.catalogSchedule) : undefined
  const times = utilGetDateTimeFromStartAndEndMinutes(next)
  return (
    <div className={styles.notice} role="status">
      <Icon icon={AppIcons.warning} size={28} color="var(--notice)" />
      <p>
        <b>{translate('item_by_deeplink_not_found')}</b>
        {times && getScheduleText(next, times)}
      </p>
    </div>
  )
}
