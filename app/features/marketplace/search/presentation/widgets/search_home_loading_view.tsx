import { HomeMerchantListLoadingState } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_list_loading_state'
import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import styles from './search_home_loading_view.module.css'

export function SearchHomeLoadingView() {
  return (
    <CustomShimmer>
      <div className={styles.tabs}>
        <ShimmerShape width={91} height={12} />
        <ShimmerShape width={110} height={12} />
      </div>
      <div className={styles.title}>
        <ShimmerShape width={194} height={18} />
      </div>
      <HomeMerchantListLoadingState />
    </CustomShimmer>
  )
}
