import { useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { LocalNotificationsCubit } from '@/app/features/marketplace/shared/presentation/cubit/local_notifications_cubit'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { useReconnected } from '@/app/utils/hooks/use_reconnected'
import { sayAloud } from '@/app/utils/phone/say_aloud'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'

/** Shows what holders of the whole app ask for, which have no view of their own. */
export function HomeListeners() {
  useCubitListener(LocalNotificationsCubit, (notification) => {
    if (!notification) return
    const { message, body, backgroundColor } = notification
    void utilShowFlushBar(AppIcons.checkCircle, message, { body, backgroundColor, iconColor: 'var(--success)' })
  })

  // Others see the banner go.
  useReconnected(() => sayAloud(translate('online_again')))
  return null
}
