import { DeeplinkContent } from '@/app/features/deeplinks/presentation/widgets/deeplink_content'
import { utilShowAlertDialog } from './util_show_alert_dialog'

/** Tells that a link could not be opened, until the customer taps, or for so many ms. Resolves when that is gone. */
export async function utilShowDeeplinksDialog({ duration }: { duration?: number } = {}): Promise<void> {
  await utilShowAlertDialog((close) => <DeeplinkContent duration={duration} onClose={close} />, {
    customBarrierColor: 'rgb(20 20 43 / 90%)',
  })
}
