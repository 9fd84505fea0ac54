import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import styles from './merchant_details_loading.module.css'

const color = 'var(--line)'

/** The shapes of a merchant's page that is still loading. */
export function MerchantDetailsLoading() {
  return (
    <CustomShimmer>
      <div className={styles.info}>
        <ShimmerShape width={142} height={21} borderRadius={11} backgroundColor={color} />
        <ShimmerShape width={240} height={20} backgroundColor={color} />
        <ShimmerShape width={148} height={18} backgroundColor={color} />
        <ShimmerShape width={97} height={18} backgroundColor={color} />
        <div className={styles.actions}>
          <ShimmerShape width={25} height={25} backgroundColor={color} />
          <ShimmerShape width={25} height={25} backgroundColor={color} />
        </div>
      </div>
      <div className={styles.tabs}>
        {[58, 107, 37, 53, 88, 46].map((width) => (
          <ShimmerShape key={width} width={width} height={18} backgroundColor={color} />
        ))}
      </div>
      {[1, 2, 3, 4, 5, 6].map((item) => (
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
