import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { orderBy } from '@/app/utils/merchants/order_by'
import { IBannersRepository } from '../../data/repositories/banners_repository'
import { HomeStart } from '../../data/repositories/home_start'
import { BannersStateError, BannersStateInitial, BannersStateLoaded, type BannersState } from './banners_state'

/** What a home tab advertises. */
export class BannersCubit extends Cubit<BannersState> {
  #businessTypeId = ''

  constructor(
    private readonly repository: IBannersRepository,
    private readonly homeStart: HomeStart,
  ) {
    super(new BannersStateInitial())
  }

  async initialize(businessTypeId: string): Promise<void> {
    this.#businessTypeId = businessTypeId
    const isHome = businessTypeId === BusinessTypeConstanst.home
    const { value: banners = [] } = await (isHome
      ? this.homeStart.banners.take()
      : this.repository.getBannersByCategoryId(businessTypeId))
    const sorted = banners.toSorted(orderBy(({ order = Infinity }) => order))
    this.emit(sorted.length > 0 ? new BannersStateLoaded(sorted) : new BannersStateError())
  }

  /** Asks once more for those that could not be had. */
  retry(): void {
    if (this.state instanceof BannersStateError) void this.initialize(this.#businessTypeId)
  }
}

injector.registerFactory(BannersCubit, (get) => new BannersCubit(get(IBannersRepository), get(HomeStart)))
