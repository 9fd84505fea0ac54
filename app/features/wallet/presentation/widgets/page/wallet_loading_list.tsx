import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import styles from './wallet_loading_list.module.css'

/** Stands in for the wallet's rows. */
export function WalletLoadingList() {
  return (
    <CustomShimmer>
      {[1, 2, 3].map((row) => (
        <div key={row} className={styles.row}>
          <ShimmerShape width="10vw" height={30} />
          <div className={styles.texts}>
            <ShimmerShape width="25vw" height={12} />
            <ShimmerShape width="50vw" height={12} />
          </div>
        </div>
      ))}
    </CustomShimmer>
  )
}
