import { useState } from 'react'
import { translate } from '@/app/core/localization/translate'
import {
  SharedOptimizedImage,
  type ImageLoadState,
} from '@/app/shared/presentation/widgets/images/shared_optimized_image'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { MerchantItemModel } from '../../data/models/merchant_item_model'
import styles from './item_details_item_image.module.css'

/** The whole picture. The room beside it takes the colours of its edge. An item without a picture has no block. */
export function ItemDetailsItemImage({ item, hasPromotion }: { item: MerchantItemModel; hasPromotion: boolean }) {
  const url = item.image?.url ?? ''
  const [state, setState] = useState<ImageLoadState>(url.startsWith('h') ? 'loading' : 'failed')
  if (state === 'failed') return null
  return (
    <figure className={styles.picture}>
      {state === 'completed' && <img className={styles.edge} src={url} alt="" />}
      <span className={styles.whole}>
        <SharedOptimizedImage
          url={url}
          width="100%"
          height="100%"
          fit="contain"
          label={item.name}
          progressSize={40}
          onLoadStateChanged={setState}
        />
      </span>
      {hasPromotion && <PromoTag />}
    </figure>
  )
}

const PromoTag = () => (
  <figcaption className={styles.promo}>
    <Icon icon={AppIcons.sealPercent} size={17} />
    {translate('promo_item')}
  </figcaption>
)
