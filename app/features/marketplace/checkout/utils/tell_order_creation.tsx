import { injector } from '@/app/core/DI/service_locator'
import { GenericErrorCodeFailure } from '@/app/core/error/failures'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import type { MarketOrderModel } from '@/app/features/order/data/models/market_order_model'
import { MarketOrderPageComeFromEnum } from '@/app/features/order/enums/market_order_page_come_from_enum'
import { openOrder } from '@/app/features/order/utils/open_order'
import { utilOrderWasCreatedWithYappy } from '@/app/features/order/utils/util_order_payment'
import { SecondButton } from '@/app/shared/presentation/widgets/dialogs/second_button'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { utiListReplaces } from '@/app/utils/calls/util_settings_messages'
import * as states from '../presentation/cubit/order_creation_state'
import { executeModalButton, type ModalContext } from './execute_modal_button'
import { leaveForOrder } from './leave_for_order'
import { tellOrderRefusal } from './refusals'
import { UtilMarketCheckoutErrorHandler } from './util_market_checkout_error_handler'

type CreateOrder = NonNullable<ModalContext['onCreateOrder']>

/** Opens the order, or says why there is none and leads on. `onCreateOrder` tries again. Resolves once that stands. */
export async function tellOrderCreation(state: states.OrderCreationState, onCreateOrder: CreateOrder): Promise<void> {
  const refused = { merchant: injector.get(CartCubit).merchant, onCreateOrder }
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
function tellDebt(
  { failure, amount, message, isCorporate }: states.OrderCreationStateDebtError,
  context: ModalContext,
): Promise<void> {
  const dialog = failure instanceof GenericErrorCodeFailure ? failure.errorCodesModel : undefined
  const [, ...others] = dialog?.buttons ?? []
  const button = others.at(-1)
  return UtilMarketCheckoutErrorHandler.debtError(message, amount, isCorporate, {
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
