import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record } from '@/app/core/model/value'
import { noPages, withPage, type MerchantPages } from '@/app/features/marketplace/shared/utils/merchant_pages'
import { IMerchantsRepository } from '../../data/repositories/merchants_repository'

/** What has come stays while the next page is loading. */
export class PromotionsState extends record<MerchantPages & { status: 'loading' | 'loaded' | 'failed' }>() {}

/** The merchants with a promotion that can be used today, page by page. */
export class PromotionsCubit extends Cubit<PromotionsState> {
  constructor(private readonly repository: IMerchantsRepository) {
    super(new PromotionsState({ status: 'loading', ...noPages }))
  }

  /** Begins the list anew. */
  getFeatureMerchantsPaginated(): Promise<void> {
    return this.#getPage(noPages)
  }

  /** Unless one is on its way. */
  async getNextPage(): Promise<void> {
    if (this.state.status !== 'loading' && !this.state.hasReachedMax) await this.#getPage(this.state)
  }

  async #getPage(before: MerchantPages): Promise<void> {
    const isNewest = this.newest()
    this.emit(new PromotionsState({ ...before, status: 'loading' }))
    const { value } = await this.repository.getMerchantsPromotionsByPage(before.nextPage)
    if (!isNewest()) return
    this.emit(
      new PromotionsState(value ? { status: 'loaded', ...withPage(before, value) } : { status: 'failed', ...noPages }),
    )
  }
}

injector.registerFactory(PromotionsCubit, (get) => new PromotionsCubit(get(IMerchantsRepository)))
