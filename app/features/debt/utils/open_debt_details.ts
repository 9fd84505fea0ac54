import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import type { EnumCancelDebtFrom } from '../enums/enum_cancel_debt_from'
import { DebtInfoCubit } from '../presentation/cubit/debt_info_cubit'

/** Leads to what the customer owes. The amount is what they were told where they come from. */
export function openDebtDetails(cancelDebtFrom: EnumCancelDebtFrom, previousDebt?: number): void {
  // What has led here may be newer than what is known.
  void injector.get(DebtInfoCubit).getUserDebtDetailed()
  void ZuviRouter.router.push('/debt_details', { extra: { cancelDebtFrom, previousDebt } })
}
