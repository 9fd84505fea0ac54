import zuvi from '@/assets/lottie/zuvi.json'
import { translate } from '@/app/core/localization/translate'
import { ShapeFilm, type Film } from '@/zuvi_ds/animations/shape_film'
import styles from './lottie_page.module.css'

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
      <ShapeFilm
        film={zuvi as unknown as Film}
        width={width ?? '100%'}
        height={height ?? '100%'}
        color={color}
        label={translate('loading')}
      />
    </div>
  )
}
