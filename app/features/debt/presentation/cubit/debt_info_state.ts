import { record } from '@/app/core/model/value'
import type { AllDebtInfoModel } from '../../data/models/all_debt_info_model'

interface Fields {
  status: 'initial' | 'loading' | 'loaded' | 'failed'
  /** What was known before holds until there is an answer. */
  debtInfo?: AllDebtInfoModel
}

export class DebtInfoState extends record<Fields>() {
  /** Nothing while it is not known. */
  get totalDebt(): number | undefined {
    return this.debtInfo?.totalDebt
  }
}
