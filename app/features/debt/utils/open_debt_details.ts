import type { EnumCancelDebtFrom } from '../enums/enum_cancel_debt_from'

/** Will lead to what the customer owes, once debts have a page. */
export function openDebtDetails(_cancelDebtFrom: EnumCancelDebtFrom, _amount?: number): void {}
