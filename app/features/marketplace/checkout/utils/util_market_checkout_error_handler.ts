import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { injector } from '@/app/core/DI/service_locator'
import type { ItemInsufficientStockFailure } from '@/app/core/error/failures'
import { translate } from '@/app/core/localization/translate'
import { fromDynamicToDouble } from '@/app/core/model/readers'
import { preferences } from '@/app/core/preferences/preferences'
import { ZuviRouter } from '@/app/core/routes/router'
import type { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { payDebtWidget, type PayDebtOptions } from '@/app/features/debt/utils/pay_debt_widget'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import type { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { returnToCart } from '@/app/features/marketplace/cart/utils/return_to_cart'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { CompanyProblem } from '@/app/features/wallet/utils/paid_by_company'
import { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'
import { utiListReplaces, utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import {
  getStringForMessageWithUserNameAndErrorCode,
  getStringForMessageWithUserNameToPayZuviDebt,
} from '@/app/utils/support/util_whatsapp_messages'
import type { ModalContext } from './execute_modal_button'
import { showError, showNotice } from './refusal_cards'
import { utilPopUntilHomeAndNavigateMerchant } from './util_pop_until_home_and_navigate_merchant'

/** Where an order was to go. */
export interface DeliveryPlace {
  position: ZuviLatLng
  address: string
}

/** What was refused. */
export interface Refused extends ModalContext {
  /** Where it was to go until the customer has just changed that. */
  formerPlace?: DeliveryPlace
}

interface DebtInTheWay {
  /** All that is owed. */
  amount: number
  /** What the refusal says of it. */
  message: string
  /** By the customer's company, which is to pay it. */
  isCorporate: boolean
}

/** Says why there is no fare or no order, and leads on. */
export const UtilMarketCheckoutErrorHandler = {
  /** The customer is barred. */
  siftError: () => showError({ body: utilGetSettingsMessage('customer_is_blocked_text') }),

  /** There may be an order all the same: nobody should pay twice. What was to be ordered waits under the orders. */
  orderUnknown: () =>
    showError({
      body: translate('market_checkout_order_unknown'),
      secondBtnName: translate('market_checkout_see_orders'),
      onPressedSecondBtn: () => void ZuviRouter.router.push('/profile/order_history'),
    }),

  /** There is no order, and the app doesn't know why. */
  orderRefused: () => showError({ body: translate('payorder_error_general') }),

  corporateError: (problem: CompanyProblem) =>
    showError({
      body: utilGetSettingsMessage(problem),
      message: getStringForMessageWithUserNameAndErrorCode(utilGetSettingsMessage(`whatsap_${problem}`)),
    }),

  async debtError(debt: DebtInTheWay, cancelDebtFrom: EnumCancelDebtFrom, texts?: PayDebtOptions): Promise<void> {
    const { amount, message, isCorporate } = debt
    if (!isCorporate) return payDebtWidget(amount, cancelDebtFrom, texts)
    const replaces = [{ keyReplace: '{amount}', replace: fromDynamicToDouble(message)?.toFixed(2) ?? message }]
    return showError({
      title: utilGetSettingsMessage('corporate_debt_pending_error_title'),
      body: utiListReplaces(replaces, utilGetSettingsMessage('corporate_debt_pending_error_content')),
      secondBtnName: translate('route_delete_point_cancel'),
      message: getStringForMessageWithUserNameToPayZuviDebt(preferences.corporateId),
    })
  },

  itemDoesntExistErrorOrItemOutOfStockError: ({ merchant }: Refused) =>
    showNotice({
      title: translate('error_msg_items_title'),
      body: translate('error_msg_items_body'),
      onPressed: () => (isGoneKnown() ? returnToCart() : goBackToMerchant(merchant)),
    }),

  itemInsufficientStock: ({ merchant }: Refused, { message: limit }: ItemInsufficientStockFailure) => {
    const [line, another] = injector.get(CartCubit).cartItems.filter(({ quantity }) => quantity > Number(limit))
    return showNotice({
      title: translate('error_msg_stock_title'),
      // The answer doesn't say which of them it means.
      body:
        line && !another
          ? translate('error_msg_stock_item_body', { item: line.merchantItem.name, limit })
          : translate('error_msg_stock_body', { limit }),
      btnName: translate('error_msg_btn_go_merchant'),
      onPressed: () => goBackToMerchant(merchant),
    })
  },

  /** Whoever can't know what is gone begins anew. */
  itemCartNotFoundFailure: (refused: Refused) => {
    if (isGoneKnown()) return UtilMarketCheckoutErrorHandler.itemDoesntExistErrorOrItemOutOfStockError(refused)
    return showNotice({
      title: translate('error_msg_items_not_found_title'),
      body: translate('error_msg_items_not_found_body'),
      btnName: translate('error_msg_items_not_found_btn'),
      onPressed() {
        injector.get(CartCubit).clearCart()
        utilPopUntilHomeAndNavigateMerchant(refused.merchant)
      },
    })
  },

  /** Who has changed the place to one that is too far may go back to the former. */
  merchantOutOfCoverage: ({ merchant, formerPlace }: Refused) => {
    if (!formerPlace) return UtilMarketCheckoutErrorHandler.merchantOutOfCoverageWithoutLocationError()
    return showNotice({
      title: translate('error_msg_merchant_coverage_title'),
      body: translate('market_checkout_location_error', { merchantName: merchant?.name ?? '' }),
      btnName: translate('market_checkout_start_again'),
      onPressed() {
        injector.get(CartCubit).clearCart()
        ZuviRouter.popUntil('/home')
      },
      secondBtnName: translate('market_checkout_back'),
      onPressedSecondBtn: () =>
        void injector
          .get(LocationManagerCubit)
          .savingLocation(formerPlace.position, { address: formerPlace.address, compareWithFavorites: true }),
    })
  },

  merchantOutOfCoverageWithoutLocationError: () =>
    showNotice({
      title: translate('error_msg_merchant_coverage_title'),
      body: translate('error_msg_merchant_coverage_body'),
      onPressed: () => ZuviRouter.popUntil('/home'),
    }),

  zuviOutOfCoverage: (refused: Refused) => {
    if (refused.formerPlace) return UtilMarketCheckoutErrorHandler.merchantOutOfCoverage(refused)
    return showNotice({
      title: translate('error_msg_sift_title'),
      body: translate('error_msg_zuvi_coverage_body'),
      onPressed: () => ZuviRouter.popUntil('/home'),
    })
  },

  /** The configuration may word why. Of two reasons the second says more. */
  merchantNotAcceptingOrdersNow: ({ merchant }: Refused, { errorCodes } = { errorCodes: '' }) => {
    const worded = injector.get(GlobalSettingsCubit).state.yappySettings?.errorCodes ?? []
    const reasons = ['err-mc-02', 'err-mc-01']
      .filter((code) => errorCodes.includes(code))
      .map((code) => worded.find((reason) => reason.code?.includes(code)))
    return showNotice({
      title: reasons.find((reason) => reason?.title)?.title ?? translate('error_msg_merchant_not_available_title'),
      body: reasons.find((reason) => reason?.body)?.body ?? translate('error_msg_merchant_not_available_body'),
      btnName: translate('error_msg_merchant_not_available_btn'),
      onPressed() {
        const tab = BusinessTypeConstanst.utilGetTabIndexFromBusinessType(merchant?.businessType)
        if (tab >= 0) injector.get(TabsnavigationCubit).navigateToIndexAndRebuildFeature(tab)
        ZuviRouter.popUntil('/home')
      },
    })
  },
}

/** Whether the cart marks what can't be had any more. */
export const isGoneKnown = (): boolean => injector.get(CartCubit).state.cartHasDisabledItemsAttachmentsOrOptions

function goBackToMerchant(merchant: MerchantModel | undefined): void {
  if (merchant) utilPopUntilHomeAndNavigateMerchant(merchant)
  else ZuviRouter.popUntil('/merchant_details')
}
