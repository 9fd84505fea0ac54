import type { IMerchantsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchants_repository'
import { RequestAhead } from './request_ahead'

/** The first requests of the home page. The splash sends them, so that home opens filled. */
export class HomeStart {
  readonly featured = new RequestAhead(() => this.merchantsRepository.getFeatureMerchants())

  constructor(private readonly merchantsRepository: IMerchantsRepository) {}

  send(): void {
    this.featured.send()
  }
}
