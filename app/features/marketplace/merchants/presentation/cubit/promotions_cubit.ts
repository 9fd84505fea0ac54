import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { IMerchantsRepository } from '../../data/repositories/merchants_repository'
import { utilAddMerchants } from '../../utils/util_add_merchants'
import { PromotionsState } from './promotions_state'

/** The merchants with a promotion that can be used today, page by page. */
export class PromotionsCubit extends Cubit<PromotionsState> {
  constructor(private readonly repository: IMerchantsRepository) {
    super(PromotionsState.start)
  }

  /** Starts over with `refresh`, else asks for the next page; `force` asks even while another page comes. */
  async getFeatureMerchantsPaginated(refresh: boolean, force: boolean): Promise<void> {
    if (!force && (this.state.status === 'loading' || this.state.hasReachedMax)) return
    this.emit(refresh ? PromotionsState.start : this.state.copyWith({ status: 'loading' }))
    const isNewest = this.newest()
    const { merchants, nextPage } = this.state
    const { value } = await this.repository.getMerchantsPromotionsByPage(nextPage)
    if (!isNewest()) return
    if (!value) return this.emit(PromotionsState.start.copyWith({ status: 'failed' }))
    this.emit(
      new PromotionsState({
        status: 'loaded',
        merchants: utilAddMerchants(merchants, value.merchants),
        nextPage: nextPage + 1,
        hasReachedMax: value.hasReachedMax || value.merchants.length === 0,
      }),
    )
  }
}

injector.registerFactory(PromotionsCubit, (get) => new PromotionsCubit(get(IMerchantsRepository)))
