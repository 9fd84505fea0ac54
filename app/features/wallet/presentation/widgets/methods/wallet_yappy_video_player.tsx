import { useState } from 'react'
import { settings } from '@/app/core/constanst/app_environment'
import { device } from '@/app/core/device/device'
import { translate } from '@/app/core/localization/translate'
import { HiddenTitle } from '@/app/core/routes/title_id'
import { ZuviWebView } from '@/app/shared/presentation/widgets/web_view/zuvi_web_view'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { convertUrlToId } from '../../../utils/convert_url_to_id'
import styles from './wallet_yappy_video_player.module.css'

/** Plays a film over the page. */
export async function showYappyVideo(address = ''): Promise<void> {
  const film = settings.filmPlayer + (convertUrlToId(address) ?? settings.yappyFilm)
  await utilShowAlertDialog((close) => <WalletYappyVideoPlayer address={film} onClose={close} />, {
    isDismissible: true,
  })
  // Films that fill the screen may have turned it.
  await device.systemBars.keepPortrait()
}

function WalletYappyVideoPlayer({ address, onClose }: { address: string; onClose: () => void }) {
  const title = translate('wallet_yappy_watch_video')
  const [player] = useState(() => device.webViews.open(address, { title }))
  return (
    <div className={styles.film}>
      <HiddenTitle>{title}</HiddenTitle>
      <button className={`touch ${styles.close}`} aria-label={translate('close')} onClick={onClose}>
        <Icon icon={AppIcons.closeCircle} size={30} />
      </button>
      <div className={styles.player}>
        <ZuviWebView controller={player} />
      </div>
    </div>
  )
}
