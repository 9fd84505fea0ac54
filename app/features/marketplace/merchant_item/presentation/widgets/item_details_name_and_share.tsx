import { translate } from '@/app/core/localization/translate'
import { SharedShareWidget } from '@/app/features/deeplinks/presentation/widgets/shared_share_widget'
import { linkToItem } from '@/app/features/deeplinks/utils/deeplink'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { MerchantDetailsItemPrice } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_details_item_price'
import type { MerchantItemModel } from '../../data/models/merchant_item_model'
import styles from './item_details_name_and_share.module.css'

interface ItemDetailsNameAndShareProps {
  item: MerchantItemModel
  merchant: MerchantModel
}

/** What the item is called and costs. Its link leads to all merchants of the corporate that sell it. */
export function ItemDetailsNameAndShare({ item, merchant }: ItemDetailsNameAndShareProps) {
  const { name, corporateId } = merchant
  return (
    <>
      <div className={styles.name}>
        <h2 className="title">{item.name}</h2>
        {name && corporateId && (
          <SharedShareWidget
            color="var(--biz)"
            size={35}
            url={linkToItem(corporateId, item.parentItem)}
            buildMessage={(link) => translate('item_share', { item: item.name, merchant: name, link })}
          />
        )}
      </div>
      <div className={styles.price}>
        <MerchantDetailsItemPrice item={item} />
      </div>
    </>
  )
}
