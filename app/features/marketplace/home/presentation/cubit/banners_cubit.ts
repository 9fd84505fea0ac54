import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record } from '@/app/core/model/value'
import type { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import { IBannersRepository } from '../../data/repositories/banners_repository'
import { HomeStart } from '../../data/repositories/home_start'

/** None at all counts as a failure. */
export class BannersState extends record<{ banners: readonly Banners[]; hasFailed: boolean }>() {}

/** What a home tab advertises. */
export class BannersCubit extends Cubit<BannersState> {
  #businessTypeId = ''

  constructor(
    private readonly repository: IBannersRepository,
    private readonly homeStart: HomeStart,
  ) {
    super(new BannersState({ banners: [], hasFailed: false }))
  }

  async initialize(businessTypeId: string): Promise<void> {
    this.#businessTypeId = businessTypeId
    const ahead = businessTypeId === BusinessTypeConstanst.home ? this.homeStart.banners : undefined
    const load = () => ahead?.take() ?? this.repository.getBannersByCategoryId(businessTypeId)
    const banners = ahead?.takeEarly() ?? (await load()).value ?? []
    this.emit(new BannersState({ banners, hasFailed: banners.length === 0 }))
  }

  /** Asks once more for those that could not be had. */
  retry(): void {
    if (this.state.hasFailed) void this.initialize(this.#businessTypeId)
  }
}

injector.registerFactory(BannersCubit, (get) => new BannersCubit(get(IBannersRepository), get(HomeStart)))
