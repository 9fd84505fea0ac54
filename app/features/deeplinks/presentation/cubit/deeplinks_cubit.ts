import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { MerchantEmptyFailure } from '@/app/core/error/failures'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { IMerchantDetailsRepository } from '@/app/features/marketplace/merchants/data/repositories/merchant_details_repository'
import { SelectedMerchantCubit } from '@/app/features/marketplace/merchants/presentation/cubit/selected_merchant_cubit'
import { wait } from '@/app/utils/time/wait'
import {
  DeeplinksStateCategoryState,
  DeeplinksStateError,
  DeeplinksStateInitial,
  DeeplinksStateLoaded,
  type DeeplinksState,
} from './deeplinks_state'

/** How long the screens have to appear that are to hear of a state. */
const untilScreensListenMs = 1000

/** Tells the screens what the last link leads to. */
export class DeeplinksCubit extends Cubit<DeeplinksState> {
  constructor(
    private readonly repository: IMerchantDetailsRepository,
    private readonly selectedMerchant: SelectedMerchantCubit,
  ) {
    super(new DeeplinksStateInitial())
  }

  emitInitial(): void {
    this.emit(new DeeplinksStateInitial())
  }

  /**
   * Finds a merchant and learns whether it delivers to the customer. Gives the state that tells so, or nothing when
   * something else was asked for meanwhile.
   */
  async getMerchantById(merchantId: string): Promise<DeeplinksStateLoaded | DeeplinksStateError | undefined> {
    const isNewest = this.newest()
    const unknown = new DeeplinksStateError({ categoryError: false, businessTypeError: false })
    this.emit(unknown)
    const { value: merchant } = await this.repository.getMerchantById(merchantId)
    if (!isNewest()) return undefined
    if (!merchant) return unknown
    if (merchant.enabled === false) return this.#emitLoaded(merchant, false)

    const { value: merchantHere, failure } = await this.repository.getMerchantByIdQuery(merchantId)
    if (!isNewest()) return undefined
    if (failure) return failure instanceof MerchantEmptyFailure ? this.#emitLoaded(merchant, false) : unknown
    const { enabled, corporateId, isInTimeCatalog } = merchant
    return this.#emitLoaded(merchantHere.copyWith({ enabled, corporateId, isInTimeCatalog }), true)
  }

  /** Has the merchant's page, which opens next, show what was found. Until then another may be open. */
  select({ merchant, availableAtLocation }: DeeplinksStateLoaded): void {
    const color = BusinessTypeConstanst.getColorFromBusinessId(merchant.businessType)
    if (availableAtLocation) this.selectedMerchant.selectMerchantAndColor(color, merchant)
    else void this.selectedMerchant.getMerchantAndSetColor(color, merchant.copyWith({ isAvailable: false }))
  }

  setNewCategory(businessTypeId: string, categoryId: string): void {
    this.newest()
    this.emitInitial()
    this.emit(new DeeplinksStateCategoryState(categoryId, businessTypeId))
  }

  /** The link leads nowhere. */
  emitErrorForBussinessTypeDeepLink(): Promise<void> {
    return this.#emitError({ categoryError: false, businessTypeError: true })
  }

  /** The tab does not have the category. */
  emitErrorForCategoryDeepLink(): Promise<void> {
    return this.#emitError({ categoryError: true, businessTypeError: false })
  }

  async #emitError(errors: { categoryError: boolean; businessTypeError: boolean }): Promise<void> {
    const isNewest = this.newest()
    this.emitInitial()
    await wait(untilScreensListenMs)
    if (isNewest()) this.emit(new DeeplinksStateError(errors))
  }

  #emitLoaded(merchant: MerchantModel, availableAtLocation: boolean): DeeplinksStateLoaded {
    const state = new DeeplinksStateLoaded(merchant, availableAtLocation)
    this.emit(state)
    return state
  }
}

injector.registerLazySingleton(
  DeeplinksCubit,
  (get) => new DeeplinksCubit(get(IMerchantDetailsRepository), get(SelectedMerchantCubit)),
)
