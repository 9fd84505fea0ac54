import { ZuviRouter } from '@/app/core/routes/router'
import type { EnumCancelDebtFrom } from '../enums/enum_cancel_debt_from'

/** Leads to what the customer owes. The amount is what they were told where they come from. */
export function openDebtDetails(cancelDebtFrom: EnumCancelDebtFrom, previousDebt?: number): void {
  void ZuviRouter.router.push('/debt_details', { extra: { cancelDebtFrom, previousDebt } })
}
