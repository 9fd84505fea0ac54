/*
 * Turns the type of a button in a configured dialog into one action: a chat, another try at the
 * order, a move to another page or a fresh checkout. The context brings what the type alone cannot
 * tell, namely the merchant and the way to create the order again, and either may be absent. Work
 * that takes time is started but not awaited, so the caller goes on at once.
 */
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { injector } from '@/app/core/DI/service_locator'
import { ModalButtonType } from '@/app/core/error/error_codes_model'
import { ZuviRouter } from '@/app/core/routes/router'
import { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { openDebtDetails } from '@/app/features/debt/utils/open_debt_details'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { SettingsCubit } from '@/app/features/global_settings/presentation/cubit/settings_cubit'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { returnToCart } from '@/app/features/marketplace/cart/utils/return_to_cart'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { utilGetZuviCashAndDebt } from '@/app/features/wallet/utils/util_get_zuvi_cash_and_debt'
import { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'
import { coverWhile } from '@/app/shared/presentation/widgets/overlay/cover_while'
import { utilOpenWhatsappChat } from '@/app/utils/support/util_open_whatsapp_chat'
import { MarketcheckoutfareCubit } from '../presentation/cubit/marketcheckoutfare_cubit'
import { utilPopUntilHomeAndNavigateMerchant } from './util_pop_until_home_and_navigate_merchant'

export interface ModalContext {
  /** The one that the refusal was about. */
  merchant?: MerchantModel
  /** Tries the refused order again. Where there was none, such buttons only close the dialog. */
  onCreateOrder?: (options: { forceUpdate: boolean }) => void
}

/** Does what a button of a configured dialog says, once that has closed. */
export function executeModalButton(type: ModalButtonType, { merchant, onCreateOrder }: ModalContext): void {
  switch (type) {
    case ModalButtonType.contactZuvi:
      return void utilOpenWhatsappChat('')
    case ModalButtonType.createOrder:
      // The flag is passed on to the order's creation. It is the only difference between this
      // button and the next.
      return onCreateOrder?.({ forceUpdate: false })
    case ModalButtonType.createOrderForceUpdate:
      return onCreateOrder?.({ forceUpdate: true })
    case ModalButtonType.redirectToCart:
    case ModalButtonType.returnToCart:
      return returnToCart()
    case ModalButtonType.redirectToMerchant:
      return utilPopUntilHomeAndNavigateMerchant(merchant)
    case ModalButtonType.redirectToHome:
      return goHome()
    case ModalButtonType.redirectToBusinessType: {
      const tab = BusinessTypeConstanst.utilGetTabIndexFromBusinessType(merchant?.businessType)
      // A negative index means that there is no tab for the business type, and the customer then
      // stays where they are. Tab 0 is a valid target, hence the comparison and not a test for
      // truthiness.
      return tab < 0 ? undefined : goHome(tab)
    }
    case ModalButtonType.refreshCheckout:
      // The cover stays tied to the promise of the whole refresh, the fare included.
      return void coverWhile(refreshCheckout(merchant))
    case ModalButtonType.payDebt:
      return openDebtDetails(EnumCancelDebtFrom.marketCheckout)
    // Nothing is left to do for these two, as the caller has closed the dialog already.
    case ModalButtonType.close:
    case ModalButtonType.generic:
  }
}

function goHome(tab = 0): void {
  ZuviRouter.popUntil('/home')
  injector.get(TabsnavigationCubit).navigateToIndex(tab)
}

/** Reads everything anew that may have led to the refusal. */
async function refreshCheckout(merchant: MerchantModel | undefined): Promise<void> {
  const cart = injector.get(CartCubit)
  ZuviRouter.popUntil('/market_checkout')
  // These reads do not depend on each other and run side by side. Without a merchant the third
  // entry is undefined, which Promise.all lets through. If one of them rejects, the steps below do
  // not run.
  await Promise.all([
    injector.get(GlobalSettingsCubit).getPaymentMethodsYappySettings(),
    injector.get(SettingsCubit).getPaymentMethodsSettings(),
    merchant && cart.getMerchantAndSetColorCart(cart.color, merchant),
  ])
  // The version is read from the cart only after the wait, so one that changed with the merchant
  // is the one used here.
  utilGetZuviCashAndDebt(cart.apisVersion)
  await injector.get(MarketcheckoutfareCubit).getMarketFare()
}
