import type { AllDebtInfoModel } from '../../data/models/all_debt_info_model'

export class DebtInfoStateInitial {}
export class DebtInfoStateLoading {}
export class DebtInfoStateError {}
export class DebtInfoStateLoaded {
  readonly totalDebt: number

  constructor(readonly debtInfo: AllDebtInfoModel) {
    this.totalDebt = debtInfo.totalDebt
  }
}

export type DebtInfoState = DebtInfoStateInitial | DebtInfoStateLoading | DebtInfoStateError | DebtInfoStateLoaded

/** Nothing while it is not known. */
export function totalDebtOf(state: DebtInfoState): number | undefined {
  return 'totalDebt' in state ? state.totalDebt : undefined
}
