import { LottieAnimation } from '@/zuvi_ds/animations/lottie_animation'
import styles from './banner_placeholder.module.css'

/** Keeps the place of a banner that is not there. */
export function BannerPlaceholder() {
  return (
    <div className={styles.placeholder}>
      <LottieAnimation load={() => import('@/assets/lottie/zuvi.json')} height={105} color="white" />
    </div>
  )
}
