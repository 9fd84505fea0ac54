import { translate } from '@/app/core/localization/translate'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import type { ChangeFailure } from '../presentation/cubit/favorite_locations_list_state'

/** Says that an address stays as it was. */
export function tellOfFailedChange(failure: ChangeFailure): void {
  utilOrderErrorMessage({ body: translate(failure === 'offline' ? 'trouble_saving_offline' : 'trouble_saving_info') })
}
