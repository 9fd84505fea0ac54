import { translate } from '@/app/core/localization/translate'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import {
  getScheduleText,
  utilGetDateTimeFromStartAndEndMinutes,
} from '@/app/features/marketplace/shared/utils/util_merchant_timing'
import { utilGetNextCatalog } from '@/app/features/marketplace/shared/utils/util_next_catalog'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { MerchantItemModel } from '../../data/models/merchant_item_model'
import styles from './item_details_about.module.css'
import { ItemDetailsItemDescription } from './item_details_item_description'
import { ItemDetailsItemImage } from './item_details_item_image'
import { ItemDetailsNameAndShare } from './item_details_name_and_share'

interface ItemDetailsAboutProps {
  item: MerchantItemModel
  merchant: MerchantModel
  isOutOfCatalog: boolean
}

/** What any list has told of an item. */
export function ItemDetailsAbout({ item, merchant, isOutOfCatalog }: ItemDetailsAboutProps) {
  const hasPromotion = item.isSale && merchant.discounts.some(({ isValid }) => isValid)
  return (
    <>
      {isOutOfCatalog && <CatalogNotice item={item} merchant={merchant} />}
      <ItemDetailsItemImage item={item} hasPromotion={hasPromotion} />
      <ItemDetailsNameAndShare item={item} merchant={merchant} />
      <ItemDetailsItemDescription item={item} />
    </>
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
