import { translate } from '@/app/core/localization/translate'
import { LottieAnimation } from '@/zuvi_ds/animations/lottie_animation'
import styles from './lottie_page.module.css'

interface LottiePageProps {
  width?: number
  height?: number
  backgroundColor?: string
  color?: string
  onDrawn?: () => void
}

/** The app's loading animation, in the middle of all the space that it is given. */
export function LottiePage({ width, height, backgroundColor, color = '#00a88e', onDrawn }: LottiePageProps) {
  return (
    <div className={styles.page} style={{ backgroundColor }}>
      <LottieAnimation
        load={() => import('@/assets/lottie/zuvi.json')}
        width={width ?? '100%'}
        height={height ?? '100%'}
        color={color}
        label={translate('loading')}
        onDrawn={onDrawn}
      />
    </div>
  )
}
