import * as failures from '@/app/core/error/failures'
import { companyProblems, type CompanyProblem } from '@/app/features/wallet/utils/paid_by_company'

/** Why there is no fare, or no order: at worst refused for a reason without a name, or unknown if no answer says. */
export type CourierRefusal = CompanyProblem | 'out_of_coverage' | 'blocked' | 'refused' | 'unknown'

const refusals = new Map<unknown, CourierRefusal>([
  ...companyProblems,
  [failures.ZuviOutOfCoverageCourierFailure, 'out_of_coverage'],
  [failures.ZuviOutOfCoverageFailure, 'out_of_coverage'],
  [failures.ZuviBlockFailure, 'blocked'],
])

export const refusalOf = (failure: failures.Failures): CourierRefusal =>
  refusals.get(failure.constructor) ?? (failures.mayHaveHappened(failure) ? 'unknown' : 'refused')

export const isOfCompany = (refusal: CourierRefusal): refusal is CompanyProblem => refusal.startsWith('corporate_')
