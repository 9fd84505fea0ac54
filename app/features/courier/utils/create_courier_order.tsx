import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { utilOrderWalletBottomSheet } from '@/app/features/marketplace/checkout/presentation/widgets/payment/wallet_bottom_sheet'
import { UtilMarketCheckoutErrorHandler as tell } from '@/app/features/marketplace/checkout/utils/util_market_checkout_error_handler'
import { MarketOrderPageComeFromEnum } from '@/app/features/order/enums/market_order_page_come_from_enum'
import { openOrder } from '@/app/features/order/utils/open_order'
import { showMessageCard } from '@/app/shared/presentation/widgets/dialogs/show_message_card'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { untilTold } from '@/app/shared/presentation/widgets/overlay/until_told'
import { utiListReplaces, utilGetDynamicTexts, utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { wait } from '@/app/utils/time/wait'
import exclamationError from '@/assets/images/exclamation_error.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { isOfCompany, type CourierRefusal } from '../data/models/courier_refusal'
import { OrderCourierCubit } from '../presentation/cubit/order_courier_cubit'
import * as states from '../presentation/cubit/order_courier_state'
import { backToStops } from './map_route_router'
import { cleanRouteMapCubit } from './navigate_home'

/** Orders the errand, and tells what has become of it, wherever the customer is by then. */
export function createCourierOrder(options?: { forceUpdate: boolean }): Promise<void> {
  return untilTold(async () => {
    const outcome = await injector.get(OrderCourierCubit).createOrder(options)
    if (outcome) await tellOrderCourier(outcome)
  })
}

/** Opens the order, or says why there is none and leads on; the errand then stays as it was. Resolves once that stands. */
async function tellOrderCourier(state: states.OrderCourierState): Promise<void> {
  if (state instanceof states.OrderCourierStateLoaded) await openCreatedOrder(state)
  else if (state instanceof states.OrderCourierStateOrderDuplicatedFailure) askToOrderAgain(state.orderId)
  else if (state instanceof states.OrderCourierStateCardError)
    utilOrderWalletBottomSheet({
      payText: utilGetDynamicTexts('courier_wallet_pay_button'),
      onPay: () => void createCourierOrder(),
    })
  else if (state instanceof states.OrderCourierStateDebtError)
    await tell.debtError(state, EnumCancelDebtFrom.courierCheckout)
  else if (state instanceof states.OrderCourierStateError) await tellRefusedOrder(state.refusal)
}

async function openCreatedOrder({ order, hasLostPictures }: states.OrderCourierStateLoaded): Promise<void> {
  ZuviRouter.popUntilFirstPage()
  void openOrder(order, MarketOrderPageComeFromEnum.home)
  // By then it covers the pages of the errand, which would empty in sight.
  await wait(100)
  cleanRouteMapCubit()
  if (hasLostPictures) void utilShowFlushBar(AppIcons.warning, translate('courier_photos_lost'), { duration: 6000 })
}

function askToOrderAgain(orderId: string): void {
  const body = utiListReplaces(
    [{ keyReplace: '{orderId}', replace: orderId }],
    utilGetSettingsMessage('order_duplicated_text'),
  )
  void showMessageCard({
    image: exclamationError,
    color: 'var(--error)',
    title: utilGetSettingsMessage('order_duplicated_title'),
    body,
    btnName: translate('yes'),
    onPressed: () => void createCourierOrder({ forceUpdate: true }),
    secondBtnName: translate('no'),
  })
}

async function tellRefusedOrder(refusal: CourierRefusal): Promise<void> {
  if (isOfCompany(refusal)) await tell.corporateError(refusal)
  else if (refusal === 'blocked') await tell.siftError()
  else if (refusal === 'out_of_coverage') tellOutOfCoverage()
  else await (refusal === 'unknown' ? tell.orderUnknown() : tell.orderRefused())
}

function tellOutOfCoverage(): void {
  void showMessageCard({
    image: exclamationError,
    color: 'var(--error)',
    title: translate('something_went_wrong'),
    body: translate('error_coverage_courier'),
    btnName: translate('error_coverage_btn'),
    onPressed: backToStops,
  })
}
