import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import styles from './merchant_details_loading.module.css'

const color = 'var(--line)'

/** The shapes of a catalogue that is still loading. */
export function MerchantDetailsLoading() {
  return (
    <CustomShimmer>
      <div className={styles.tabs}>
        {[58, 107, 37, 53, 88, 46].map((width) => (
          <ShimmerShape key={width} width={width} height={18} backgroundColor={color} />
        ))}
      </div>
      <div className={styles.title}>
        <ShimmerShape width={180} height={24} backgroundColor={color} />
      </div>
      {[1, 2, 3, 4, 5].map((item) => (
        <div key={item} className={styles.item}>
          <div>
            <ShimmerShape width={207} height={18} backgroundColor={color} />
            <ShimmerShape width={170} height={12} backgroundColor={color} />
            <ShimmerShape width={170} height={12} backgroundColor={color} />
            <ShimmerShape width={82} height={12} backgroundColor={color} />
          </div>
          <ShimmerShape width={106} height={104} borderRadius={15} backgroundColor={color} />
        </div>
      ))}
    </CustomShimmer>
  )
}
