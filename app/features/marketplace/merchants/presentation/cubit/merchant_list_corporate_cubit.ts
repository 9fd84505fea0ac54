import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { IMerchantsCorporateRepository } from '../../data/repositories/merchants_corporate_repository'
import { IMerchantsRepository } from '../../data/repositories/merchants_repository'
import { EnumMerchantListError } from '../../enums/enum_merchant_list_error'
import { MerchantListCorporateState } from './merchant_list_corporate_state'

const { connection, corporateEnabled, hasNoLocationSet, outOfCover } = EnumMerchantListError

/** The merchants of one corporate that deliver to the customer. */
export class MerchantListCorporateCubit extends Cubit<MerchantListCorporateState> {
  constructor(
    private readonly merchantsRepository: IMerchantsRepository,
    private readonly corporateRepository: IMerchantsCorporateRepository,
    private readonly locationManager: LocationManagerCubit,
  ) {
    super(new MerchantListCorporateState({}))
  }

  emitInitial(): void {
    this.newest()
    this.emit(new MerchantListCorporateState({}))
  }

  async initialize(corporateId: string): Promise<void> {
    const isNewest = this.newest()
    const last = this.state.corporate
    const known = last?.id === corporateId ? last : undefined
    this.emit(new MerchantListCorporateState({ corporate: known }))
    const corporate = known ?? (await this.corporateRepository.getCorporateById(corporateId)).value
    if (!isNewest()) return
    const refuse = (error: EnumMerchantListError) => this.emit(new MerchantListCorporateState({ corporate, error }))
    // Its merchants may still come.
    if (!corporate) refuse(connection)
    if (!this.locationManager.location) return refuse(hasNoLocationSet)
    if (corporate?.enabled === false) return refuse(corporateEnabled)

    const { value: merchants } = await this.merchantsRepository.getMerchantByCorporateId(corporateId)
    if (!isNewest()) return
    if (!merchants) refuse(connection)
    else if (merchants.length === 0) refuse(outOfCover)
    else this.emit(new MerchantListCorporateState({ corporate, merchants }))
  }
}

injector.registerLazySingleton(
  MerchantListCorporateCubit,
  (get) =>
    new MerchantListCorporateCubit(
      get(IMerchantsRepository),
      get(IMerchantsCorporateRepository),
      get(LocationManagerCubit),
    ),
)
