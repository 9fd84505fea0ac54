import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import type { IMerchantsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchants_repository'
import type { IBannersRepository } from './banners_repository'
import { RequestAhead } from './request_ahead'

/** The first requests of the home page. The splash sends them, so that home opens filled. */
export class HomeStart {
  readonly featured = new RequestAhead(() => this.merchantsRepository.getFeatureMerchants())
  readonly banners = new RequestAhead(() => this.bannersRepository.getBannersByCategoryId(BusinessTypeConstanst.home))

  constructor(
    private readonly merchantsRepository: IMerchantsRepository,
    private readonly bannersRepository: IBannersRepository,
  ) {}

  send(): void {
    this.featured.send()
    this.banners.send()
  }
}
