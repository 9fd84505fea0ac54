import { HomeLoadingMerchant } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_loading_merchant'
import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import styles from './home_merchant_loading_feature.module.css'

/** Stands in for the sections of the Home tab while they load. */
export function HomeMerchantLoadingFeature() {
  return (
    <CustomShimmer>
      {[1, 2, 3, 4].map((section) => (
        <div key={section} className={styles.section}>
          <div className={styles.title}>
            <ShimmerShape width={160} height={16} />
            <ShimmerShape width={60} height={16} />
          </div>
          <div className={styles.cards}>
            {[1, 2, 3, 4].map((merchant) => (
              <HomeLoadingMerchant key={merchant} />
            ))}
          </div>
        </div>
      ))}
    </CustomShimmer>
  )
}
