import { ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import styles from './home_loading_merchant.module.css'
import { HomeMerchantCardDecorator } from './home_merchant_card_decorator'

/** Stands in for a merchant's card while it loads. */
export function HomeLoadingMerchant() {
  return (
    <HomeMerchantCardDecorator>
      <ShimmerShape width={75} height={75} borderRadius="var(--r-logo)" />
      <span className={styles.texts}>
        <ShimmerShape width={171} height={18} />
        <ShimmerShape width={171} height={13} />
      </span>
    </HomeMerchantCardDecorator>
  )
}
