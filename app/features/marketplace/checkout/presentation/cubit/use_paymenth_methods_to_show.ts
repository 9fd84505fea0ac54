import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { DebtInfoCubit } from '@/app/features/debt/presentation/cubit/debt_info_cubit'
import { SettingsCubit } from '@/app/features/global_settings/presentation/cubit/settings_cubit'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { EnumPaymentMethodsToShow } from '@/app/features/wallet/enums/enum_payment_methods_to_show'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { utilMerchantHasNmiPayment, utilMerchantHasYappyPayment } from '../../utils/merchant_payment_methods'
import { utilMerchantClosesSoon } from '../../utils/util_merchant_closes_soon'

/** What this cart can be paid with now, and why not with Yappy. */
export function usePaymenthMethodsToShow(): EnumPaymentMethodsToShow {
  const { yappyEnabled, creditEnabled } = useCubitState(SettingsCubit)
  const { merchant, apisVersion } = useCubitState(CartCubit)
  const debt = useCubitState(DebtInfoCubit, ({ totalDebt = 0 }) => totalDebt)
  const hasYappy = utilMerchantHasYappyPayment(merchant)
  const hasCards = creditEnabled && (apisVersion === EnumApisVersion.v2 || utilMerchantHasNmiPayment(merchant))
  const closesSoon = utilMerchantClosesSoon(merchant)
  const canUseYappy = hasYappy && yappyEnabled && debt <= 0 && !closesSoon

  if (!hasCards) return canUseYappy ? EnumPaymentMethodsToShow.yappy : EnumPaymentMethodsToShow.none
  if (canUseYappy) return EnumPaymentMethodsToShow.all
  if (!hasYappy) return EnumPaymentMethodsToShow.credit
  if (!yappyEnabled) return EnumPaymentMethodsToShow.creditGlobalYappyDisabled
  return debt > 0
    ? EnumPaymentMethodsToShow.creditDebtYappyDisabled
    : EnumPaymentMethodsToShow.creditMerchantScheduleYappyDisabled
}
