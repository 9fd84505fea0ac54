import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import type { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import { IMerchantsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchants_repository'
import { EnumMerchantListError } from '@/app/features/marketplace/merchants/enums/enum_merchant_list_error'
import { InternetCubit } from '@/app/shared/presentation/cubit/internet_cubit'
import { wait } from '@/app/utils/time/wait'
import { IBannersRepository } from '../../data/repositories/banners_repository'
import { BannerMerchantListState } from './banner_merchant_list_state'

const { connection, hasNoLocationSet, location } = EnumMerchantListError

/** The merchants that a banner names. */
export class BannerMerchantListCubit extends Cubit<BannerMerchantListState> {
  #bannerId = ''

  constructor(
    private readonly bannersRepository: IBannersRepository,
    private readonly merchantsRepository: IMerchantsRepository,
    private readonly locationManager: LocationManagerCubit,
    private readonly internet: InternetCubit,
  ) {
    super(new BannerMerchantListState({}))
  }

  /** The banner is fetched unless it is given. */
  async initialize(bannerId: string, banner?: Banners): Promise<void> {
    this.#bannerId = bannerId
    this.emit(new BannerMerchantListState({ banner }))
    await this.#load()
  }

  async refresh(): Promise<void> {
    this.emit(new BannerMerchantListState({ banner: this.state.banner }))
    await wait(500)
    await this.#load()
  }

  async #load(): Promise<void> {
    const isNewest = this.newest()
    let { banner } = this.state
    const show = (found: Pick<BannerMerchantListState, 'merchants' | 'error'> = {}) => {
      if (isNewest()) this.emit(new BannerMerchantListState({ banner, ...found }))
    }
    if (await this.#isLocationMissing()) return show({ error: hasNoLocationSet })
    banner ??= (await this.bannersRepository.getBannerById(this.#bannerId)).value?.[0]
    if (!banner) return show({ error: connection })
    show()
    const { value } = await this.merchantsRepository.getMerchantsByIds(banner.actionSettings?.merchantsList ?? [])
    if (!value) show({ error: (await this.#isLocationMissing()) ? hasNoLocationSet : connection })
    else if (value.merchants.length === 0) show({ error: location })
    else show({ merchants: value.merchants })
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
