import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import type { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import { MerchantListFromBannerModel } from '@/app/features/marketplace/merchants/data/models/merchant_list_model'
import { IMerchantsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchants_repository'
import { EnumMerchantListError } from '@/app/features/marketplace/merchants/enums/enum_merchant_list_error'
import { InternetCubit } from '@/app/shared/presentation/cubit/internet_cubit'
import { wait } from '@/app/utils/time/wait'
import { IBannersRepository } from '../../data/repositories/banners_repository'
import {
  MerchantListStateError,
  MerchantListStateInitial,
  MerchantListStateLoaded,
  MerchantListStateLoading,
  type BannerMerchantListState,
} from './banner_merchant_list_state'

/** The merchants that a banner names. */
export class BannerMerchantListCubit extends Cubit<BannerMerchantListState> {
  banner: Banners | undefined
  #bannerId = ''
  /** Only the answers to the last load count. */
  #loads = 0

  constructor(
    private readonly bannersRepository: IBannersRepository,
    private readonly merchantsRepository: IMerchantsRepository,
    private readonly locationManager: LocationManagerCubit,
    private readonly internet: InternetCubit,
  ) {
    super(new MerchantListStateInitial())
  }

  /** The banner is fetched unless it is given. */
  async initialize(bannerId: string, banner?: Banners): Promise<void> {
    this.#bannerId = bannerId
    this.banner = banner
    await this.#load()
  }

  async refresh(): Promise<void> {
    this.emit(new MerchantListStateLoading(this.banner))
    await wait(500)
    await this.#load()
  }

  async #load(): Promise<void> {
    const load = ++this.#loads
    const state = await this.#find()
    if (load === this.#loads) this.emit(state)
  }

  async #find(): Promise<BannerMerchantListState> {
    if (await this.#isLocationMissing()) return new MerchantListStateError(EnumMerchantListError.hasNoLocationSet)
    this.banner ??= (await this.bannersRepository.getBannerById(this.#bannerId)).value?.[0]
    const { banner } = this
    if (!banner) return new MerchantListStateError(EnumMerchantListError.connection)

    this.emit(new MerchantListStateLoading(banner))
    const ids = banner.actionSettings?.merchantsList ?? []
    const { failure, value } = await this.merchantsRepository.getMerchantsByIds(ids)
    if (failure) {
      const { connection, hasNoLocationSet } = EnumMerchantListError
      return new MerchantListStateError((await this.#isLocationMissing()) ? hasNoLocationSet : connection, banner)
    }
    const { merchants } = value
    if (merchants.length === 0) return new MerchantListStateError(EnumMerchantListError.location, banner)
    return new MerchantListStateLoaded(new MerchantListFromBannerModel({ banner, merchants }))
  }

  /** Who is offline should hear of that first. */
  async #isLocationMissing(): Promise<boolean> {
    return !this.locationManager.location && (await this.internet.hasConnection())
  }
}

injector.registerFactory(
  BannerMerchantListCubit,
  (get) =>
    new BannerMerchantListCubit(
      get(IBannersRepository),
      get(IMerchantsRepository),
      get(LocationManagerCubit),
      get(InternetCubit),
    ),
)
