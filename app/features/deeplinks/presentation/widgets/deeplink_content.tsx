import { use, useEffect, useEffectEvent } from 'react'
import { translate } from '@/app/core/localization/translate'
import { TitleIdContext } from '@/app/core/routes/title_id'
import info from '@/assets/images/info.png'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import styles from './deeplink_content.module.css'

interface DeeplinkContentProps {
  /** How long it stays unless it is tapped, in ms. */
  duration?: number
  onClose: () => void
}

/** Tells that a link could not be opened. A tap anywhere goes on. */
export function DeeplinkContent({ duration, onClose }: DeeplinkContentProps) {
  const close = useEffectEvent(onClose)
  useEffect(() => {
    if (duration === undefined) return
    const timer = setTimeout(() => close(), duration)
    return () => clearTimeout(timer)
  }, [duration])
  return (
    <button className={styles.content} onClick={onClose}>
      <span className={styles.sign}>
        <TintedImage src={info} color="var(--error-glow)" width={43} height={43} />
      </span>
      <strong id={use(TitleIdContext)}>{translate('deeplink_title_content')}</strong>
      {translate('deeplink_subtitle_content')}
    </button>
  )
}
