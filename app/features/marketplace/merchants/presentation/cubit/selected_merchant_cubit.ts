import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { MerchantModel } from '../../data/models/merchant_model'
import { IMerchantDetailsRepository } from '../../data/repositories/merchant_details_repository'
import { SelectedMerchantState } from './selected_merchant_state'

/** The merchant that the merchant and item pages show, and the colour of its business type. */
export class SelectedMerchantCubit extends Cubit<SelectedMerchantState> {
  constructor(private readonly repository: IMerchantDetailsRepository) {
    const merchantColor = BusinessTypeConstanst.getColorFromBusinessId()
    super(new SelectedMerchantState({ merchantColor, isLoaded: false, getMerchantItems: false }))
  }

  selectMerchantAndColor(color: string, merchant: MerchantModel): void {
    this.#select(color, merchant)
    this.emit(this.state.copyWith({ isLoaded: true }))
  }

  /** Reads the merchant anew before it is shown; if that fails, the given one has to do. */
  async getMerchantAndSetColor(
    color: string,
    merchant: MerchantModel,
    { getMerchantItems = false } = {},
  ): Promise<void> {
    const isNewest = this.#select(color, merchant)
    if (merchant.id === undefined) return
    const { value } = await this.repository.getMerchantById(merchant.id)
    if (!isNewest()) return
    const latest = value?.copyWith({ isAvailable: merchant.isAvailable }) ?? merchant
    this.emit(this.state.copyWith({ merchant: latest, isLoaded: true, getMerchantItems }))
  }

  /** Learns whether it still takes orders, while the customer goes on seeing all else. */
  async refreshStatus(): Promise<void> {
    const { merchant } = this.state
    if (merchant?.id === undefined) return
    const { value } = await this.repository.getMerchantByIdQuery(merchant.id)
    if (!value || this.state.merchant !== merchant) return
    const { merchantStatus, closeSoon, openSoon } = value
    const latest = merchant.copyWith({ merchantStatus, closeSoon, openSoon })
    this.emit(this.state.copyWith({ merchant: latest, getMerchantItems: false }))
  }

  #select(merchantColor: string, merchant: MerchantModel): () => boolean {
    this.emit(new SelectedMerchantState({ merchant, merchantColor, isLoaded: false, getMerchantItems: false }))
    return this.newest()
  }
}

injector.registerLazySingleton(
  SelectedMerchantCubit,
  (get) => new SelectedMerchantCubit(get(IMerchantDetailsRepository)),
)
