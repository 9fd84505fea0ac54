import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import styles from './profile_options_tile_shimmer.module.css'

/** Stands in for a saved address. */
export function ProfileOptionsTileShimmer() {
  return (
    <CustomShimmer>
      <div className={styles.tile}>
        <ShimmerShape width={30} height={30} borderRadius="50%" />
        <div className={styles.texts}>
          <ShimmerShape width="40vw" height={15} />
          <ShimmerShape width="60vw" height={15} />
        </div>
      </div>
    </CustomShimmer>
  )
}
