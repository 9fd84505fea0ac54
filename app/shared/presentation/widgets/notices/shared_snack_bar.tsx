import type { CSSProperties, ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import type { Close } from '@/app/core/routes/page_stack'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { SharedSearchAvatarText } from '../input_search/shared_search_avatar_text'
import styles from './shared_snack_bar.module.css'
import { showBar } from './show_bar'

interface SnackBarOptions {
  title?: string
  /** That of the title. */
  style?: CSSProperties
  icon?: ReactNode
  backgroundColor?: string
  /** How long it stays, in ms. */
  duration?: number
  isDismissible?: boolean
  /** Where it must not cover what lies at the lower edge. */
  margin?: string
}

let current: Close = () => {}

/** Confirms something at the lower edge, in place of what it said before. */
export function sharedSnackBar({
  title = translate('route_delete_point_toast'),
  style,
  icon = (
    <SharedSearchAvatarText color="#009966">
      <Icon icon={AppIcons.check} size={16} color="#009966" />
    </SharedSearchAvatarText>
  ),
  backgroundColor = '#16fbae',
  duration = 2800,
  isDismissible = true,
  margin,
}: SnackBarOptions = {}): void {
  hideSnackBar()
  const content = (close: Close) => {
    current = close
    return (
      <>
        {icon}
        <span className={styles.title} style={style}>
          {title}
        </span>
      </>
    )
  }
  void showBar(content, { position: 'bottom', backgroundColor, duration, isDismissible, margin })
}

export function hideSnackBar(): void {
  current()
  current = () => {}
}
