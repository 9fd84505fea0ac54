import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { ReasonCubit } from '@/app/shared/presentation/cubit/reason_cubit'
import { showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import { KeyboardDoneOption } from '@/app/shared/presentation/widgets/wrappers/keyboard_done_option'
import type { OrderModel } from '../../../data/models/order_model'
import type { CancelOrderCubit } from '../../cubit/cancel_order_cubit'
import { SharedCancelOrderBottomSheet } from './shared_cancel_order_bottom_sheet'

/** Asks why the customer has cancelled. Only an answer closes the sheet, or one that can't be sent. */
export function utilCancelOrderBottomSheet(order: OrderModel, cubit: CancelOrderCubit, onDone: () => void): void {
  showZuviBottomSheet(
    (close) => (
      <CubitProvider type={ReasonCubit} value={cubit}>
        <KeyboardDoneOption textColor="var(--success)" barColor="white">
          <SharedCancelOrderBottomSheet order={order} cubit={cubit} onDone={close} />
        </KeyboardDoneOption>
      </CubitProvider>
    ),
    { isDismissible: false, showHeader: false, resizeToAvoidBottomInset: true, inCLose: onDone },
  )
}
