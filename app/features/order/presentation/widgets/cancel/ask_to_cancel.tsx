import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import type { Close } from '@/app/core/routes/page_stack'
import { sharedAlertDialog } from '@/app/shared/presentation/widgets/dialogs/shared_alert_dialog'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { untilTold } from '@/app/shared/presentation/widgets/overlay/until_told'
import { wait } from '@/app/utils/time/wait'
import question from '@/assets/icons/question.png'
import yappyLogo from '@/assets/icons/yappy_logo.png'
import type { OrderModel } from '../../../data/models/order_model'
import { EnumOrderStatus, isOrderCancelled } from '../../../enums/enum_order_status'
import { EnumOrderType } from '../../../enums/enum_order_type'
import { isOrderInSight } from '../../../utils/open_order'
import { utilOrderWasCreatedWithYappy } from '../../../utils/util_order_payment'
import { CancelOrderCubit } from '../../cubit/cancel_order_cubit'
import type { OrderCubit } from '../../cubit/order_cubit'
import { YappyWarningCancelled } from '../refund/yappy_warning_cancelled'
import { SharedCancelOrderDialogYesButton } from './shared_cancel_order_dialog_yes_button'
import { utilCancelOrderBottomSheet } from './util_cancel_order_bottom_sheet'

/**
 * Asks whether to cancel the order of a page, cancels it, and then asks why. Gives what takes the question back, as long
 * as it has no answer, and says so to who still looks at the order.
 */
export function askToCancel(order: OrderModel, page: OrderCubit): () => void {
  const cubit = injector.get(CancelOrderCubit)
  let isOpen = true
  let takeBack = () => {}
  const look = utilOrderWasCreatedWithYappy(order)
    ? { image: yappyLogo, imageHeight: 54, spaceBetweenImageAndContent: 20, note: <YappyWarningCancelled /> }
    : { image: question }
  void sharedAlertDialog((close) => {
    takeBack = close
    return {
      ...look,
      text: translate('want_to_cancel'),
      titleFontSize: 28,
      okText: translate('item_details_clear_cart_no'),
      onOk: close,
      child: (
        <CubitProvider type={CancelOrderCubit} value={cubit}>
          <SharedCancelOrderDialogYesButton onPressed={() => void untilTold(() => cancel(order, page, cubit, close))} />
        </CubitProvider>
      ),
    }
  }).then(() => (isOpen = false))
  return () => {
    if (!isOpen || cubit.state.isWorking) return
    takeBack()
    const latest = page.state.order
    // One that was cancelled speaks for itself.
    if (latest && isOrderInSight(order.id) && !isOrderCancelled(latest.orderStatus)) tellThatItIsTooLate(order)
  }
}

async function cancel(order: OrderModel, page: OrderCubit, cubit: CancelOrderCubit, close: Close): Promise<void> {
  const outcome = await cubit.cancelOrder(order)
  close()
  await wait(100)
  // A session that has ended says so itself.
  if (!preferences.isLogged) return
  const latest = page.state.order ?? order
  // The news of it may have come first, and tell more.
  const isSeen = isOrderCancelled(latest.orderStatus)
  if (outcome === 'cancelled' || isSeen) {
    if (!isSeen) page.updateOrder(latest.copyWith({ orderStatus: EnumOrderStatus.cancelledByCustomer }))
    if (cubit.state.reasons.length > 0) utilCancelOrderBottomSheet(order, cubit, () => void page.getOrder())
  } else if (outcome === 'too late') {
    void page.getOrder()
    tellThatItIsTooLate(order)
  } else {
    utilOrderErrorMessage(outcome === 'unknown' ? { body: translate('cancel_order_unknown') } : {})
  }
}

function tellThatItIsTooLate({ type }: OrderModel): void {
  utilOrderErrorMessage({
    title: translate('order_cant_be_cancelled'),
    body: translate(type === EnumOrderType.courier ? 'courier_already_accepted' : 'already_accepted'),
  })
}
