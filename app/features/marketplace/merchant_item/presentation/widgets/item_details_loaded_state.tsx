import { useLayoutEffect } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import type { CartItem } from '@/app/features/marketplace/cart/data/models/cart_item'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { AttachmentModel } from '../../data/models/attachment_model'
import type { MerchantItemModel } from '../../data/models/merchant_item_model'
import { ItemDetailsAttachmentsCubit } from '../cubit/item_details_attachments_cubit'
import { ItemDetailsAddToCartButton } from './item_details_add_to_cart_button'
import { ItemDetailsAttachment } from './item_details_attachment'
import styles from './item_details_loaded_state.module.css'
import { ItemDetailsTextAreaField } from './item_details_text_area_field'
import { ItemDetailsUnits } from './item_details_units'

interface ItemDetailsLoadedStateProps {
  item: MerchantItemModel
  merchant: MerchantModel
  color: string
  attachments: readonly AttachmentModel[]
  isOutOfCatalog: boolean
  /** Whether it can be ordered from the merchant at all. */
  isOpen: boolean
  isMarketLocked: boolean
  fromSearch: boolean
  line: CartItem | undefined
}

/** What the customer chooses of an item, and the way into the cart. */
export function ItemDetailsLoadedState({
  item,
  merchant,
  color,
  attachments,
  isOutOfCatalog,
  isOpen,
  isMarketLocked,
  fromSearch,
  line,
}: ItemDetailsLoadedStateProps) {
  const cubit = useCubit(ItemDetailsAttachmentsCubit)
  const listed = attachments.filter(({ isListed }) => isListed)
  useLayoutEffect(() => {
    for (const group of attachments) if (group.isListed && group.isRequired) cubit.addRequiredAttachment(group)
    if (line) cubit.preloadSelectedAttachments(line, attachments)
  }, [cubit, attachments, line])

  return (
    <>
      <ItemDetailsUnits item={item} isDisabled={!isOpen} />
      {listed.map((group) => (
        <ItemDetailsAttachment key={group.id} group={group} />
      ))}
      <hr className={styles.rule} />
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
    </>
  )
}
