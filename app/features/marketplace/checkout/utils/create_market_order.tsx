import { injector } from '@/app/core/DI/service_locator'
import { GenericErrorCodeFailure } from '@/app/core/error/failures'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import type { MarketOrderModel } from '@/app/features/order/data/models/market_order_model'
import { MarketOrderPageComeFromEnum } from '@/app/features/order/enums/market_order_page_come_from_enum'
import { openOrder } from '@/app/features/order/utils/open_order'
import { utilOrderWasCreatedWithYappy } from '@/app/features/order/utils/util_order_payment'
import { SecondButton } from '@/app/shared/presentation/widgets/dialogs/second_button'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { untilTold } from '@/app/shared/presentation/widgets/overlay/until_told'
import { utiListReplaces } from '@/app/utils/calls/util_settings_messages'
import { OrderCreationCubit } from '../presentation/cubit/order_creation_cubit'
import * as states from '../presentation/cubit/order_creation_state'
import { executeModalButton, type ModalContext } from './execute_modal_button'
import { leaveForOrder } from './leave_for_order'
import { tellOrderRefusal } from './refusals'
import { UtilMarketCheckoutErrorHandler } from './util_market_checkout_error_handler'

interface CreationOptions {
  forceUpdate?: boolean
  /** There is an answer, of which the customer is about to hear. */
  onAnswer?: () => void
}

/** Creates the order that the customer has confirmed, and tells what has become of it, wherever they are by then. */
export function createMarketOrder({ forceUpdate, onAnswer }: CreationOptions = {}): Promise<void> {
  return untilTold(async () => {
    const outcome = await injector.get(OrderCreationCubit).getOrderConfirmation({ forceUpdate })
    onAnswer?.()
    if (outcome) await tellOrderCreation(outcome)
  })
}

/** Opens the order, or says why there is none and leads on. Resolves once that stands. */
async function tellOrderCreation(state: states.OrderCreationState): Promise<void> {
  const refused: ModalContext = {
    merchant: injector.get(CartCubit).merchant,
    onCreateOrder: (options) => void createMarketOrder(options),
  }
  if (state instanceof states.OrderCreationStateLoaded) openCreatedOrder(state.order)
  else if (state instanceof states.OrderCreationStateDebtError) await tellDebt(state, refused)
  else if (state instanceof states.OrderCreationStateError) await tellOrderRefusal(state.failure, refused)
}

/** What is paid with Yappy is paid on a page of the bank; until then the cart stays. */
function openCreatedOrder(order: MarketOrderModel): void {
  if (!utilOrderWasCreatedWithYappy(order))
    return leaveForOrder(() => openOrder(order, MarketOrderPageComeFromEnum.home))
  const url = order.orderDetails?.callbackUrl
  const { failUrl, returnUrl } = order.additionalInfo ?? {}
  if (!url || !failUrl || !returnUrl) return utilOrderErrorMessage({ body: translate('trouble_saving_info') })
  const extra = { id: order.id, url, cancel_url: failUrl, sucess_url: returnUrl }
  void ZuviRouter.router.push('/market_checkout/yappy', { extra })
}

/** The configuration may word the dialog, and what its second button does. */
function tellDebt(debt: states.OrderCreationStateDebtError, context: ModalContext): Promise<void> {
  const { failure, message } = debt
  const dialog = failure instanceof GenericErrorCodeFailure ? failure.errorCodesModel : undefined
  const [, ...others] = dialog?.buttons ?? []
  const button = others.at(-1)
  return UtilMarketCheckoutErrorHandler.debtError(debt, EnumCancelDebtFrom.marketCheckout, {
    ptitle: dialog?.title,
    contentText: dialog?.content && utiListReplaces([{ keyReplace: '{amount}', replace: message }], dialog.content),
    widgetSecondBtn:
      button &&
      ((close) => (
        <SecondButton
          text={button.text ?? ''}
          color="var(--error)"
          onTap={() => {
            close()
            executeModalButton(button.type, context)
          }}
        />
      )),
  })
}
