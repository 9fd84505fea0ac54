import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { injector } from '@/app/core/DI/service_locator'
import { IMerchantsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchants_repository'
import { windowSize } from '@/app/utils/hooks/use_window_size'
import { bannerSizeSelection } from '../../utils/banner_size_selection'
import { fetchPictures } from '../../utils/fetch_pictures'
import { IBannersRepository } from './banners_repository'
import { RequestAhead } from './request_ahead'

/** The first requests of the home page. The splash sends them, so that home opens filled, with its first pictures. */
export class HomeStart {
  readonly featured = new RequestAhead(async () => {
    const result = await this.merchantsRepository.getFeatureMerchants()
    const inSight = result.value?.slice(0, 3).flatMap(({ merchants }) => merchants.slice(0, 2))
    fetchPictures(inSight?.map(({ media }) => media?.icon?.url) ?? [])
    return result
  })
  readonly banners = new RequestAhead(async () => {
    const result = await this.bannersRepository.getBannersByCategoryId(BusinessTypeConstanst.home)
    const first = result.value?.[0]
    fetchPictures([first?.media && bannerSizeSelection(first.media, windowSize().width * devicePixelRatio)])
    return result
  })

  constructor(
    private readonly merchantsRepository: IMerchantsRepository,
    private readonly bannersRepository: IBannersRepository,
  ) {}

  send(): void {
    this.featured.send()
    this.banners.send()
  }
}

injector.registerLazySingleton(HomeStart, (get) => new HomeStart(get(IMerchantsRepository), get(IBannersRepository)))
