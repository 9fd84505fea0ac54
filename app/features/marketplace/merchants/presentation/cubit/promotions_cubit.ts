import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { MerchantModel } from '../../data/models/merchant_model'
import { IMerchantsRepository } from '../../data/repositories/merchants_repository'
import { utilAddMerchants } from '../../utils/util_add_merchants'
import {
  PromotionsStateError,
  PromotionsStateInitial,
  PromotionsStateLoaded,
  PromotionsStateLoadingPagination,
  type PromotionsState,
} from './promotions_state'

/** The merchants with a promotion that can be used today, page by page. */
export class PromotionsCubit extends Cubit<PromotionsState> {
  #merchants: readonly MerchantModel[] = []
  #page = 1
  #canRequest = true

  constructor(private readonly repository: IMerchantsRepository) {
    super(new PromotionsStateInitial())
  }

  /** Starts over with `refresh`, else asks for the next page; `force` asks even while another page comes. */
  async getFeatureMerchantsPaginated(refresh: boolean, force: boolean): Promise<void> {
    const { state } = this
    if (refresh) {
      this.#merchants = []
      this.#page = 1
      this.emit(new PromotionsStateInitial())
    } else if (state instanceof PromotionsStateLoaded) {
      this.emit(new PromotionsStateLoadingPagination(state.merchants, state.hasReachedMax))
    }
    const isAtEnd = 'hasReachedMax' in state && state.hasReachedMax
    if (!force && (!this.#canRequest || isAtEnd)) return

    this.#canRequest = false
    const before = this.#merchants
    const { value } = await this.repository.getMerchantsPromotionsByPage(this.#page)
    // Meanwhile the list has begun anew.
    if (this.#merchants !== before) return
    this.#canRequest = true
    if (!value) return this.emit(new PromotionsStateError())
    this.#merchants = utilAddMerchants(before, value.merchants)
    this.#page++
    this.emit(new PromotionsStateInitial())
    this.emit(new PromotionsStateLoaded(this.#merchants, value.hasReachedMax || value.merchants.length === 0))
  }
}

injector.registerFactory(PromotionsCubit, (get) => new PromotionsCubit(get(IMerchantsRepository)))
