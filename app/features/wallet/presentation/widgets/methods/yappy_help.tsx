import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { textTemplate, translate } from '@/app/core/localization/translate'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { showYappyVideo } from './wallet_yappy_video_player'
import styles from './yappy_help.module.css'

const jumpLine = '{{jump_line}}'
const link = '{{replace_here}}'

/** How to pay with Yappy, in words and in a film. */
export function YappyHelp() {
  const { warningText, videoText, videoUrl } =
    useCubitState(GlobalSettingsCubit).yappySettings?.yappyVideoSettings ?? {}
  const text = warningText ?? textTemplate('wallet_yappy_help')
  const pieces = text.replaceAll('\n', jumpLine).split(/\s*(?={{.*?}})|(?<={{.*?}})\s*/)
  return (
    <div className={styles.help}>
      <Icon icon={AppIcons.info} size={20} color="var(--notice)" />
      <p>
        {pieces.map((piece, index) => {
          if (piece === jumpLine) return <br key={index} />
          if (piece !== link) return piece
          return (
            <button key={index} className={styles.link} onClick={() => void showYappyVideo(videoUrl)}>
              {videoText ?? translate('wallet_yappy_watch_video')}
            </button>
          )
        })}
      </p>
    </div>
  )
}
