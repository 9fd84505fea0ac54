import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { isMissing } from '@/app/core/error/failures'
import type { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import { IMerchantsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchants_repository'
import { wait } from '@/app/utils/time/wait'
import { IBannersRepository } from '../../data/repositories/banners_repository'
import { BannerMerchantListState } from './banner_merchant_list_state'

/** The merchants that a banner names. */
export class BannerMerchantListCubit extends Cubit<BannerMerchantListState> {
  #bannerId = ''

  constructor(
    private readonly bannersRepository: IBannersRepository,
    private readonly merchantsRepository: IMerchantsRepository,
  ) {
    super(new BannerMerchantListState({ hasFailed: false }))
  }

  /** The banner is fetched unless it is given. */
  async initialize(bannerId: string, banner?: Banners): Promise<void> {
    this.#bannerId = bannerId
    this.#show({ banner })
    await this.#load()
  }

  async refresh(): Promise<void> {
    this.#show({ banner: this.state.banner })
    await wait(500)
    await this.#load()
  }

  async #load(): Promise<void> {
    const isNewest = this.newest()
    const found = this.state.banner ? undefined : await this.bannersRepository.getBannerById(this.#bannerId)
    if (!isNewest()) return
    // It is over, and so is what it offered.
    if (isMissing(found?.failure)) return this.#show({ merchants: [] })
    const banner = this.state.banner ?? found?.value?.[0]
    this.#show({ banner, hasFailed: !banner })
    if (!banner) return
    const { value } = await this.merchantsRepository.getMerchantsByIds(banner.actionSettings?.merchantsList ?? [])
    if (isNewest()) this.#show({ banner, merchants: value?.merchants, hasFailed: !value })
  }

  #show(found: Partial<BannerMerchantListState>): void {
    this.emit(new BannerMerchantListState({ hasFailed: false, ...found }))
  }
}

injector.registerFactory(
  BannerMerchantListCubit,
  (get) => new BannerMerchantListCubit(get(IBannersRepository), get(IMerchantsRepository)),
)
