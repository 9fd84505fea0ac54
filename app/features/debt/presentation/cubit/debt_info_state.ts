import type { AllDebtInfoModel } from '../../data/models/all_debt_info_model'

export class DebtInfoStateInitial {
  readonly debtInfo = undefined
}
/** What was known before still holds, until there is an answer. */
export class DebtInfoStateLoading {
  constructor(readonly debtInfo?: AllDebtInfoModel) {}
}
export class DebtInfoStateError {
  constructor(readonly debtInfo?: AllDebtInfoModel) {}
}
export class DebtInfoStateLoaded {
  constructor(readonly debtInfo: AllDebtInfoModel) {}
}

export type DebtInfoState = DebtInfoStateInitial | DebtInfoStateLoading | DebtInfoStateError | DebtInfoStateLoaded

/** Nothing while it is not known. */
export const totalDebtOf = ({ debtInfo }: DebtInfoState): number | undefined => debtInfo?.totalDebt
