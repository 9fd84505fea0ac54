import { preferences } from '@/app/core/preferences/preferences'
import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'

/** Stands in for what the customer was last known to owe, if anything. */
export const LoadingDebt = () =>
  preferences.isOwing && (
    <CustomShimmer>
      <ShimmerShape height={50} borderRadius="var(--r-card)" backgroundColor="var(--line)" />
    </CustomShimmer>
  )
