import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { SharedPreferencesFailure } from '@/app/core/error/failures'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { IDebtRepository } from '../../data/repositories/debt_repository'
import {
  DebtInfoStateError,
  DebtInfoStateInitial,
  DebtInfoStateLoaded,
  DebtInfoStateLoading,
  type DebtInfoState,
} from './debt_info_state'

/** What the customer owes. */
export class DebtInfoCubit extends Cubit<DebtInfoState> {
  #lastRequest: unknown

  constructor(private readonly repository: IDebtRepository) {
    super(new DebtInfoStateInitial())
  }

  /** Also gives the total, for whoever can't go on without it. */
  async getUserDebtDetailed(): Promise<Result<number>> {
    const { debtInfo } = this.state
    this.emit(new DebtInfoStateLoading(debtInfo))
    const request = (this.#lastRequest = this.repository.getUserDebtDetailed())
    const { failure, value } = await request
    if (request === this.#lastRequest)
      this.emit(failure ? new DebtInfoStateError(debtInfo) : new DebtInfoStateLoaded(value))
    return failure ? { failure } : { value: value.totalDebt }
  }

  /** Asks for the total and leaves what the screens show, unless that can no longer be trusted. */
  async getDebtInfo(): Promise<Result<number>> {
    const { failure, value } = await this.repository.getUserDebtDetailed()
    if (!failure) return { value: value.totalDebt }
    if (!(failure instanceof SharedPreferencesFailure)) this.emit(new DebtInfoStateError(this.state.debtInfo))
    return { failure }
  }

  override forgetCustomer(): void {
    this.#lastRequest = undefined
    this.emit(new DebtInfoStateInitial())
  }
}

injector.registerLazySingleton(DebtInfoCubit, (get) => new DebtInfoCubit(get(IDebtRepository)))
