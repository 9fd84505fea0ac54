import { Suspense } from 'react'
import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { lazyPage } from '@/app/core/routes/lazy_page'
import { showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import { closeFormerSignIn, signInSheetName } from '../../utils/close_former_sign_in'
import { LoginCubit } from '../cubit/login_cubit'
import { ValueTypesCubit } from '../cubit/value_types_cubit'
import type { LoginOrigin } from './login_bottom_sheet_widget'

const LoginBottomSheetWidget = lazyPage(() => import('./login_bottom_sheet_widget'), { isNext: true })

/** Has a guest sign in, or up, and leads back to where that was asked for. */
export function loginBottomSheet({
  isFromCourier = false,
  ...origin
}: LoginOrigin & { isFromCourier?: boolean } = {}): void {
  closeFormerSignIn()
  injector.get(LoginCubit).isFromCourier = isFromCourier
  // Not at the end, when the sheets could be seen to lose what was filled in.
  injector.get(ValueTypesCubit).emitInitial()
  showZuviBottomSheet(
    () => (
      <Suspense>
        <LoginBottomSheetWidget {...origin} />
      </Suspense>
    ),
    {
      name: signInSheetName,
      title: translate('login_sheet_title'),
      inCLose: () => {
        injector.get(LoginCubit).clearCubit()
        closeKeyboard()
      },
    },
  )
}
