import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import { DeeplinkContent } from '../presentation/widgets/deeplink_content'

/** Tells that a link could not be opened, until the customer taps, or for so many ms. Resolves when that is gone. */
export async function utilShowDeeplinksDialog({ duration }: { duration?: number } = {}): Promise<void> {
  await utilShowAlertDialog((close) => <DeeplinkContent duration={duration} onClose={close} />, {
    customBarrierColor: 'rgb(20 20 43 / 90%)',
  })
}
