import { CustomShimmer } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import { HomeLoadingMerchant } from './home_loading_merchant'
import styles from './home_merchant_list_loading_state.module.css'

/** Stands in for a list of merchants while it loads. */
export function HomeMerchantListLoadingState() {
  return (
    <CustomShimmer>
      <div className={styles.list}>
        {Array.from({ length: 12 }, (_, index) => (
          <HomeLoadingMerchant key={index} />
        ))}
      </div>
    </CustomShimmer>
  )
}
