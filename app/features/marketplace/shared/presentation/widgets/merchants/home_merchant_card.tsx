import { memo } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { useListenerLockAppMarket } from '@/app/features/app_lock/utils/app_lock_listeners'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { handleMembershipValidationsOnNavigation } from '@/app/features/marketplace/memberships/utils/membership_gate'
import { ItemDetailsPageFromEnum } from '@/app/features/marketplace/merchant_item/enums/item_details_page_from_enum'
import { SelectedItemCubit } from '@/app/features/marketplace/merchant_item/presentation/cubit/selected_item_cubit'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { SelectedMerchantCubit } from '@/app/features/marketplace/merchants/presentation/cubit/selected_merchant_cubit'
import { SharedOptimizedImage } from '@/app/shared/presentation/widgets/images/shared_optimized_image'
import { itemFoundWith } from '../../../utils/util_next_catalog'
import styles from './home_merchant_card.module.css'
import { HomeMerchantCardDecorator } from './home_merchant_card_decorator'
import { MerchantDetailsMerchantDeliveryTimes } from './merchant_details_merchant_delivery_times'
import { SharedClosedMerchantSign } from './shared_closed_merchant_sign'

interface HomeMerchantCardProps {
  merchant: MerchantModel
  /** Lets the merchants that the service recommends stand out. */
  showTopMark?: boolean
  /** A tap opens the item that the list offers with the merchant, not the merchant. */
  itemMode?: boolean
}

/** A merchant as every list shows it. */
export const HomeMerchantCard = memo(({ merchant, showTopMark = false, itemMode = false }: HomeMerchantCardProps) => {
  const page = usePage()
  const selectedMerchant = useCubit(SelectedMerchantCubit)
  const selectedItem = useCubit(SelectedItemCubit)
  const cart = useCubit(CartCubit)
  const isMarketLocked = useListenerLockAppMarket()
  const { name, businessType, media, merchantTop = Infinity, isClosed } = merchant
  const icon = media?.icon?.url
  const color = BusinessTypeConstanst.getColorFromBusinessId(businessType)

  const openMerchant = () => {
    void selectedMerchant.getMerchantAndSetColor(color, merchant)
    handleMembershipValidationsOnNavigation(() => void page.push('/merchant_details'), merchant)
  }
  const openItem = () => {
    const item = itemFoundWith(merchant)
    if (!item) return
    selectedMerchant.selectMerchantAndColor(color, merchant)
    handleMembershipValidationsOnNavigation(() => {
      selectedItem.setSelectedItem(true, !isClosed, item)
      cart.setMerchant(merchant)
      const origin = isClosed ? ItemDetailsPageFromEnum.other : ItemDetailsPageFromEnum.deeplink
      void page.push('/item_details', { extra: { enum: origin } })
    }, merchant)
  }

  return (
    <button className={styles.tap} onClick={itemMode ? openItem : openMerchant}>
      <HomeMerchantCardDecorator
        isTop={showTopMark && merchantTop < 99_999}
        color={color}
        badgeText={badgeTextOf(merchant)}
      >
        <span className={isClosed || isMarketLocked ? styles.closed : styles.logo}>
          {icon && <SharedOptimizedImage url={icon} width={75} height={75} />}
          {(isClosed || isMarketLocked) && <SharedClosedMerchantSign />}
        </span>
        <span className={styles.info}>
          <span className="two">{name}</span>
          <span className={`one ${styles.time}`}>
            <MerchantDetailsMerchantDeliveryTimes merchant={merchant} />
          </span>
        </span>
      </HomeMerchantCardDecorator>
    </button>
  )
})
HomeMerchantCard.displayName = 'HomeMerchantCard'

function badgeTextOf({ discounts }: MerchantModel): string {
  const valid = discounts.filter(({ isValid }) => isValid)
  return valid.length > 1
    ? translate('merchant_discounts', { discounts: valid.length })
    : (valid[0]?.shortOfferText ?? '')
}
