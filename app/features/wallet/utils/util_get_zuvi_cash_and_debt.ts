import { injector } from '@/app/core/DI/service_locator'
import { AppLogger } from '@/app/core/logger/zuvi_logger'
import { DebtInfoCubit } from '@/app/features/debt/presentation/cubit/debt_info_cubit'
import type { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { WalletCashCubit } from '../presentation/cubit/wallet_cash_cubit'

/** Fetches anew what the customer has with the service, and what they owe it. */
export function utilGetZuviCashAndDebt(version?: EnumApisVersion): void {
  AppLogger.info(`Checkout: GET ZUVI CASH AND DEBT IN APIVERSION ${version}`)
  void injector.get(WalletCashCubit).getCashZuvi()
  void injector.get(DebtInfoCubit).getUserDebtDetailed()
}
