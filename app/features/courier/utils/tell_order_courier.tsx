import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { payDebtWidget } from '@/app/features/debt/utils/pay_debt_widget'
import { utilOrderWalletBottomSheet } from '@/app/features/marketplace/checkout/presentation/widgets/payment/wallet_bottom_sheet'
import { UtilMarketCheckoutErrorHandler } from '@/app/features/marketplace/checkout/utils/util_market_checkout_error_handler'
import { MarketOrderPageComeFromEnum } from '@/app/features/order/enums/market_order_page_come_from_enum'
import { openOrder } from '@/app/features/order/utils/open_order'
import { SharedSheetCustomDialog } from '@/app/shared/presentation/widgets/dialogs/shared_sheet_custom_dialog'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { utiListReplaces, utilGetDynamicTexts, utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import exclamationError from '@/assets/images/exclamation_error.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { isOfCompany, type CourierRefusal } from '../data/models/courier_refusal'
import { OrderCourierCubit } from '../presentation/cubit/order_courier_cubit'
import * as states from '../presentation/cubit/order_courier_state'
import { backToStops } from './map_route_router'
import { cleanRouteMapCubit } from './navigate_home'

/** Opens the order, or says why there is none and leads on. The errand stays as it was. */
export function tellOrderCourier(state: states.OrderCourierState): void {
  const creation = injector.get(OrderCourierCubit)
  if (state instanceof states.OrderCourierStateLoaded) openCreatedOrder(state)
  else if (state instanceof states.OrderCourierStateOrderDuplicatedFailure)
    askToOrderAgain(state.orderId, () => void creation.createOrder({ forceUpdate: true }))
  else if (state instanceof states.OrderCourierStateCardError)
    utilOrderWalletBottomSheet({
      payText: utilGetDynamicTexts('courier_wallet_pay_button'),
      onPay: () => void creation.createOrder(),
    })
  else if (state instanceof states.OrderCourierStateDebtError) tellDebt(state)
  else if (state instanceof states.OrderCourierStateError) tellRefusedOrder(state.refusal)
}

function openCreatedOrder({ order, hasLostPictures }: states.OrderCourierStateLoaded): void {
  void openOrder(order, MarketOrderPageComeFromEnum.home)
  // Only now: below, the pages of the errand would empty in sight.
  cleanRouteMapCubit()
  if (hasLostPictures) void utilShowFlushBar(AppIcons.warning, translate('courier_photos_lost'), { duration: 6000 })
}

function askToOrderAgain(orderId: string, onConfirm: () => void): void {
  const body = utiListReplaces(
    [{ keyReplace: '{orderId}', replace: orderId }],
    utilGetSettingsMessage('order_duplicated_text'),
  )
  void utilShowAlertDialog((close) => (
    <SharedSheetCustomDialog
      image={exclamationError}
      color="var(--error)"
      title={utilGetSettingsMessage('order_duplicated_title')}
      body={body}
      btnName={translate('yes')}
      onPressed={() => {
        close()
        onConfirm()
      }}
      secondBtnName={translate('no')}
      onPressedSecondBtn={close}
    />
  ))
}

function tellDebt({ amount, isCorporate, message }: states.OrderCourierStateDebtError): void {
  if (isCorporate) return void UtilMarketCheckoutErrorHandler.debtError(message, amount, isCorporate)
  payDebtWidget(amount, EnumCancelDebtFrom.courierCheckout)
}

function tellRefusedOrder(refusal: CourierRefusal): void {
  if (isOfCompany(refusal)) void UtilMarketCheckoutErrorHandler.corporateError(refusal)
  else if (refusal === 'blocked') void UtilMarketCheckoutErrorHandler.siftError()
  else if (refusal === 'unknown') void UtilMarketCheckoutErrorHandler.orderUnknown()
  else tellOutOfCoverage()
}

function tellOutOfCoverage(): void {
  void utilShowAlertDialog((close) => (
    <SharedSheetCustomDialog
      image={exclamationError}
      color="var(--error)"
      title={translate('something_went_wrong')}
      body={translate('error_coverage_courier')}
      btnName={translate('error_coverage_btn')}
      onPressed={() => {
        close()
        backToStops()
      }}
    />
  ))
}
