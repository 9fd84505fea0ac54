import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import type { MerchantCorporateModel } from '../../data/models/merchant_corporate_model'
import { IMerchantsCorporateRepository } from '../../data/repositories/merchants_corporate_repository'
import { IMerchantsRepository } from '../../data/repositories/merchants_repository'
import { EnumMerchantListError } from '../../enums/enum_merchant_list_error'
import {
  MerchantListCorporateStateError,
  MerchantListCorporateStateInitial,
  MerchantListCorporateStateLoaded,
  MerchantListCorporateStateLoading,
  type MerchantListCorporateState,
} from './merchant_list_corporate_state'

/** The merchants of one corporate that deliver to the customer. */
export class MerchantListCorporateCubit extends Cubit<MerchantListCorporateState> {
  corporate: MerchantCorporateModel | undefined
  /** Whoever asks for another list is not interested in the former any more. */
  #wantedId: string | undefined

  constructor(
    private readonly merchantsRepository: IMerchantsRepository,
    private readonly corporateRepository: IMerchantsCorporateRepository,
    private readonly locationManager: LocationManagerCubit,
  ) {
    super(new MerchantListCorporateStateInitial())
  }

  emitInitial(): void {
    this.corporate = undefined
    this.#wantedId = undefined
    this.emit(new MerchantListCorporateStateInitial())
  }

  async initialize(corporateId: string): Promise<void> {
    this.#wantedId = corporateId
    this.emit(new MerchantListCorporateStateLoading())
    if (this.corporate?.id !== corporateId) {
      this.corporate = undefined
      const { value } = await this.corporateRepository.getCorporateById(corporateId)
      if (this.#wantedId !== corporateId) return
      this.corporate = value
      // Its merchants may still come.
      if (!value) this.#emitError(EnumMerchantListError.connection)
    }
    if (!this.locationManager.location) return this.#emitError(EnumMerchantListError.hasNoLocationSet)
    if (this.corporate?.enabled === false) return this.#emitError(EnumMerchantListError.corporateEnabled)

    const { value: merchants } = await this.merchantsRepository.getMerchantByCorporateId(corporateId)
    if (this.#wantedId !== corporateId) return
    if (!merchants) this.#emitError(EnumMerchantListError.connection)
    else if (merchants.length === 0) this.#emitError(EnumMerchantListError.outOfCover)
    else this.emit(new MerchantListCorporateStateLoaded(merchants, this.corporate))
  }

  #emitError(error: EnumMerchantListError): void {
    this.emit(new MerchantListCorporateStateError(error, this.corporate))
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
