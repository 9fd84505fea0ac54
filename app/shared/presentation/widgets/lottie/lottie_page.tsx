import { use, type CSSProperties } from 'react'
import { translate } from '@/app/core/localization/translate'
import { TitleIdContext } from '@/app/core/routes/title_id'
import styles from './lottie_page.module.css'
import { ZuviMark } from './zuvi_mark'

/** The app's loading animation, in the middle of all the space that it is given. A dialog around it is called by it. */
export function LottiePage({ width = '100%', height = '100%' }: Pick<CSSProperties, 'width' | 'height'>) {
  return (
    <div id={use(TitleIdContext)} className={styles.page}>
      <ZuviMark width={width} height={height} color="#00a88e" label={translate('loading')} />
    </div>
  )
}
