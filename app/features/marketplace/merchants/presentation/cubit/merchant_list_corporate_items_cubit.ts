import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import {
  ErrorCorporateNotFoundDeeplinkMerchantItemFailure,
  ErrorItemNotFoundByLocationDeeplinkMerchantItemFailure,
  ErrorItemNotFoundDeeplinkMerchantItemFailure,
  ErrorLocationDeeplinkMerchantItemFailure,
} from '@/app/core/error/failures'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { utilGetMerchantsWithNextCatlogsAvailable } from '@/app/features/marketplace/shared/utils/util_next_catalog'
import type { MerchantModel } from '../../data/models/merchant_model'
import { IMerchantsRepository } from '../../data/repositories/merchants_repository'
import { MerchantListCorporatItemState } from './merchant_list_corporate_items_state'

/** The merchants near the customer that sell one item of a corporate. */
export class MerchantListCorporateItemsCubit extends Cubit<MerchantListCorporatItemState> {
  constructor(
    private readonly repository: IMerchantsRepository,
    private readonly locationManager: LocationManagerCubit,
  ) {
    super(new MerchantListCorporatItemState({ status: 'initial', merchants: [] }))
  }

  async initialize(corporateId: string, parentItemId: string): Promise<void> {
    const isNewest = this.newest()
    this.#tell('loading')
    await this.checkLocation()
    if (!isNewest()) return
    if (!this.locationManager.location) return this.#tell('no_place')
    const { failure, value } = await this.repository.getMerchantAndItemsByCorporateId(corporateId, parentItemId)
    if (!isNewest()) return
    if (failure instanceof ErrorItemNotFoundByLocationDeeplinkMerchantItemFailure) this.#tell('not_near')
    else if (failure instanceof ErrorItemNotFoundDeeplinkMerchantItemFailure) this.#tell('gone')
    else if (failure instanceof ErrorCorporateNotFoundDeeplinkMerchantItemFailure) this.#tell('gone')
    else if (failure instanceof ErrorLocationDeeplinkMerchantItemFailure) this.#tell('no_place')
    else if (!value?.length) this.#tell('failed')
    else this.#tell('loaded', utilGetMerchantsWithNextCatlogsAvailable(value))
  }

  /** Waits for the delivery position if there is none yet. */
  async checkLocation(): Promise<void> {
    if (this.locationManager.location) return
    await this.locationManager.getCurrentLocation()
  }

  emitInitial(): void {
    this.newest()
    this.#tell('initial')
  }

  #tell(status: MerchantListCorporatItemState['status'], merchants: readonly MerchantModel[] = []): void {
    this.emit(new MerchantListCorporatItemState({ status, merchants }))
  }
}

injector.registerLazySingleton(
  MerchantListCorporateItemsCubit,
  (get) => new MerchantListCorporateItemsCubit(get(IMerchantsRepository), get(LocationManagerCubit)),
)
