import { translate } from '@/app/core/localization/translate'
import type { Page } from '@/app/core/routes/page'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { untilTold } from '@/app/shared/presentation/widgets/overlay/until_told'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import type { MembershipCreationCubit } from '../presentation/cubit/membership_creation_cubit'
import { utilMembershipCreationErrorHandler, type Origin } from './util_membership_creation_error_handler'

/** Links a membership with the code that the customer has typed, and tells what has become of it. */
export function linkMembership(cubit: MembershipCreationCubit, page: Page, origin: Origin): Promise<void> {
  return untilTold(async () => {
    const failure = await cubit.verifyOtp()
    if (failure) return utilMembershipCreationErrorHandler(failure, cubit, origin)
    // Its sheet says so, unless a link has led elsewhere meanwhile.
    if (page.isHere) return
    await utilShowFlushBar(AppIcons.checkCircle, translate('pricesmart_step5_title'), { iconColor: 'var(--success)' })
  })
}
