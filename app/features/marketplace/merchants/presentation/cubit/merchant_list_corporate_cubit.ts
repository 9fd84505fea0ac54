import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { IMerchantsCorporateRepository } from '../../data/repositories/merchants_corporate_repository'
import { IMerchantsRepository } from '../../data/repositories/merchants_repository'
import { MerchantListCorporateState } from './merchant_list_corporate_state'

const initial = new MerchantListCorporateState({ hasFailed: false })

/** The merchants of one corporate that deliver to the customer. */
export class MerchantListCorporateCubit extends Cubit<MerchantListCorporateState> {
  constructor(
    private readonly merchantsRepository: IMerchantsRepository,
    private readonly corporateRepository: IMerchantsCorporateRepository,
  ) {
    super(initial)
  }

  emitInitial(): void {
    this.newest()
    this.emit(initial)
  }

  async initialize(corporateId: string): Promise<void> {
    const isNewest = this.newest()
    const last = this.state.corporate
    const known = last?.id === corporateId ? last : undefined
    this.emit(initial.copyWith({ corporate: known }))
    const corporate = known ?? (await this.corporateRepository.getCorporateById(corporateId)).value
    if (!isNewest()) return
    this.emit(initial.copyWith({ corporate }))
    const isOff = corporate?.enabled === false
    const { value: merchants } = isOff
      ? { value: [] }
      : await this.merchantsRepository.getMerchantByCorporateId(corporateId)
    if (isNewest()) this.emit(new MerchantListCorporateState({ corporate, merchants, hasFailed: !merchants }))
  }
}

injector.registerLazySingleton(
  MerchantListCorporateCubit,
  (get) => new MerchantListCorporateCubit(get(IMerchantsRepository), get(IMerchantsCorporateRepository)),
)
