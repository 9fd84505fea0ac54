import { translate } from '@/app/core/localization/translate'
import styles from './lottie_page.module.css'
import { ZuviMark } from './zuvi_mark'

interface LottiePageProps {
  width?: number
  height?: number
  backgroundColor?: string
  color?: string
}

/** The app's loading animation, in the middle of all the space that it is given. */
export function LottiePage({ width, height, backgroundColor, color = '#00a88e' }: LottiePageProps) {
  return (
    <div className={styles.page} style={{ backgroundColor }}>
      <ZuviMark width={width ?? '100%'} height={height ?? '100%'} color={color} label={translate('loading')} />
    </div>
  )
}
