import { use, useEffect, useEffectEvent } from 'react'
import { translate } from '@/app/core/localization/translate'
import { TitleIdContext } from '@/app/core/routes/title_id'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import info from '@/assets/images/info.png'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import styles from './deeplink_content.module.css'

interface DeeplinkContentProps {
  duration?: number
  onClose: () => void
}

/** Tells that a link could not be opened, until the customer taps, or for so many ms. Resolves when that is gone. */
export async function utilShowDeeplinksDialog({ duration }: { duration?: number } = {}): Promise<void> {
  await utilShowAlertDialog((close) => <DeeplinkContent duration={duration} onClose={close} />, {
    customBarrierColor: 'rgb(20 20 43 / 90%)',
  })
}

function DeeplinkContent({ duration, onClose }: DeeplinkContentProps) {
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
