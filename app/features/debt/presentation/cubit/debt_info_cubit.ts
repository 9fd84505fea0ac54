import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { SharedPreferencesFailure } from '@/app/core/error/failures'
import { fromDynamicToDouble } from '@/app/core/model/readers'
import { preferences } from '@/app/core/preferences/preferences'
import { askUntilThere } from '@/app/utils/calls/ask_until_there'
import { lookUp } from '@/app/utils/calls/look_up'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { IDebtRepository } from '../../data/repositories/debt_repository'
import { DebtInfoState } from './debt_info_state'

const initial = new DebtInfoState({ status: 'initial' })

/** What the customer owes. */
export class DebtInfoCubit extends Cubit<DebtInfoState> {
  constructor(private readonly repository: IDebtRepository) {
    super(initial)
  }

  /** With `inPlace`, what the screens show stays until there is an answer. */
  async getUserDebtDetailed({ inPlace = false } = {}): Promise<void> {
    const isNewest = this.newest()
    if (!inPlace || this.state.status !== 'loaded') this.emit(this.state.copyWith({ status: 'loading' }))
    const { failure, value } = await this.repository.getUserDebtDetailed()
    if (isNewest()) {
      this.emit(this.state.copyWith(failure ? { status: 'failed' } : { status: 'loaded', debtInfo: value }))
      if (value) void preferences.set({ isOwing: value.totalDebt > 0 })
    }
    void this.#askAgain()
  }

  readonly #askAgain = askUntilThere(
    () => this.state.debtInfo !== undefined || preferences.isGuest,
    () => this.getUserDebtDetailed(),
  )

  /** Gives the total and leaves what the screens show, unless that can no longer be trusted. */
  async getDebtInfo(): Promise<Result<number>> {
    const { state } = this
    const { failure, value } = await this.repository.getUserDebtDetailed()
    if (!failure) return { value: value.totalDebt }
    // What has been learnt meanwhile is newer than this failure.
    const isLatest = state === this.state && !(failure instanceof SharedPreferencesFailure)
    if (isLatest) this.emit(state.copyWith({ status: 'failed' }))
    return { failure }
  }

  /**
   * All that is owed by whoever was refused something for a debt; while that isn't known, what the refusal names. Nobody
   * is told to owe nothing.
   */
  async getDebtBehind(refusal = ''): Promise<number | undefined> {
    const { value } = (await lookUp(this.getDebtInfo())) ?? {}
    return value || fromDynamicToDouble(refusal) || undefined
  }

  override forgetCustomer(): void {
    this.newest()
    this.emit(initial)
  }
}

injector.registerLazySingleton(DebtInfoCubit, (get) => new DebtInfoCubit(get(IDebtRepository)))
