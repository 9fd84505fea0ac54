import { ZuviMark } from '@/app/shared/presentation/widgets/lottie/zuvi_mark'
import styles from './banner_placeholder.module.css'

/** Keeps the place of a banner that is not there. */
export function BannerPlaceholder() {
  return (
    <div className={styles.placeholder}>
      <ZuviMark width="100%" height={105} color="white" />
    </div>
  )
}
