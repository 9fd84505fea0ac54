import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import {
  ErrorCorporateNotFoundDeeplinkMerchantItemFailure,
  ErrorItemNotFoundByLocationDeeplinkMerchantItemFailure,
  ErrorItemNotFoundDeeplinkMerchantItemFailure,
  ErrorLocationDeeplinkMerchantItemFailure,
  type Failures,
} from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { IMerchantsRepository } from '../../data/repositories/merchants_repository'
import { utilGetMerchantsWithNextCatlogsAvailable } from '../../utils/util_next_catalog'
import {
  MerchantListCorporatItemStateError,
  MerchantListCorporatItemStateInitial,
  MerchantListCorporatItemStateItemEmptyError,
  MerchantListCorporatItemStateLoaded,
  MerchantListCorporatItemStateLoading,
  MerchantListCorporatItemStateLocationError,
  MerchantListCorporatItemStateMerchantEmptyError,
  type MerchantListCorporatItemState,
} from './merchant_list_corporate_items_state'

/** The merchants near the customer that sell one item of a corporate. */
export class MerchantListCorporateItemsCubit extends Cubit<MerchantListCorporatItemState> {
  constructor(
    private readonly repository: IMerchantsRepository,
    private readonly locationManager: LocationManagerCubit,
  ) {
    super(new MerchantListCorporatItemStateInitial())
  }

  async initialize(corporateId: string, parentItemId: string): Promise<void> {
    const isNewest = this.newest()
    this.emit(new MerchantListCorporatItemStateLoading())
    await this.checkLocation()
    if (!isNewest()) return
    if (!this.locationManager.location) {
      if (preferences.fromDeepLink) this.emit(new MerchantListCorporatItemStateLocationError())
      // Only whoever has been led to the phone's settings expects the link to open on the way back.
      if (!this.locationManager.openedSettings) void preferences.set({ urlDeeplink: '', fromDeepLink: false })
      return
    }
    void preferences.set({ urlDeeplink: '', fromDeepLink: false })
    const { failure, value } = await this.repository.getMerchantAndItemsByCorporateId(corporateId, parentItemId)
    if (!isNewest()) return
    if (failure) this.emit(stateOf(failure))
    else if (value.length === 0) this.emit(new MerchantListCorporatItemStateError())
    else this.emit(new MerchantListCorporatItemStateLoaded(utilGetMerchantsWithNextCatlogsAvailable(value)))
  }

  /** Waits for the delivery position if there is none yet. */
  async checkLocation(): Promise<void> {
    if (this.locationManager.location) return
    await this.locationManager.getCurrentLocation({ executeAwaitFromDeeplink: true })
  }

  emitInitial(): void {
    this.newest()
    this.emit(new MerchantListCorporatItemStateInitial())
  }
}

function stateOf(failure: Failures): MerchantListCorporatItemState {
  if (failure instanceof ErrorItemNotFoundByLocationDeeplinkMerchantItemFailure) {
    return new MerchantListCorporatItemStateItemEmptyError()
  }
  if (failure instanceof ErrorLocationDeeplinkMerchantItemFailure) {
    return new MerchantListCorporatItemStateLocationError()
  }
  const isUnknown =
    failure instanceof ErrorItemNotFoundDeeplinkMerchantItemFailure ||
    failure instanceof ErrorCorporateNotFoundDeeplinkMerchantItemFailure
  return isUnknown ? new MerchantListCorporatItemStateMerchantEmptyError() : new MerchantListCorporatItemStateError()
}

injector.registerLazySingleton(
  MerchantListCorporateItemsCubit,
  (get) => new MerchantListCorporateItemsCubit(get(IMerchantsRepository), get(LocationManagerCubit)),
)
