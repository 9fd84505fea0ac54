import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { MerchantModel } from '../../data/models/merchant_model'
import { IMerchantDetailsRepository } from '../../data/repositories/merchant_details_repository'
import {
  SelectedMerchantStateInitial,
  SelectedMerchantStateLoaded,
  SelectedMerchantStateLoading,
  type SelectedMerchantState,
} from './selected_merchant_state'

/** The merchant that the merchant and item pages show, and the colour of its business type. */
export class SelectedMerchantCubit extends Cubit<SelectedMerchantState> {
  merchantColor = BusinessTypeConstanst.getColorFromBusinessId()
  merchant: MerchantModel | undefined
  #selections = 0

  constructor(private readonly repository: IMerchantDetailsRepository) {
    super(new SelectedMerchantStateInitial())
  }

  selectMerchantAndColor(color: string, merchant: MerchantModel): void {
    this.#select(color, merchant)
    this.emit(new SelectedMerchantStateLoaded(merchant, false))
  }

  /** Reads the merchant anew before it is shown; if that fails, the given one has to do. */
  async getMerchantAndSetColor(
    color: string,
    merchant: MerchantModel,
    { getMerchantItems = false } = {},
  ): Promise<void> {
    const selection = this.#select(color, merchant)
    if (merchant.id === undefined) return
    const { value } = await this.repository.getMerchantById(merchant.id)
    if (selection !== this.#selections) return
    this.merchant = value?.copyWith({ isAvailable: merchant.isAvailable }) ?? merchant
    this.emit(new SelectedMerchantStateLoaded(this.merchant, getMerchantItems))
  }

  #select(color: string, merchant: MerchantModel): number {
    this.emit(new SelectedMerchantStateLoading())
    this.merchantColor = color
    this.merchant = merchant
    return ++this.#selections
  }
}

injector.registerLazySingleton(
  SelectedMerchantCubit,
  (get) => new SelectedMerchantCubit(get(IMerchantDetailsRepository)),
)
