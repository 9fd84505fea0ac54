import { injector } from '@/app/core/DI/service_locator'
import { OnChanginDefaultPaymentFailure, SharedPreferencesFailure } from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import { OrderHistoryFilter } from '@/app/features/order/data/models/order_history_filter'
import type { OrderModel } from '@/app/features/order/data/models/order_model'
import { IOrdersRepository } from '@/app/features/order/data/repositories/orders_repository'
import { finalStatuses } from '@/app/features/order/enums/enum_order_status'
import { CardRequestModel } from '@/app/features/wallet/data/models/card_request_model'
import type { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import { IWalletRepository } from '@/app/features/wallet/data/repositories/wallet_repository'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { AllDebtInfoModel } from '../models/all_debt_info_model'
import { IDebtRemoteSource, type CancelDebtResponse } from '../sources/debt_remote_source'

/** How both settlements ended. What was not owed counts as paid. */
export interface AllCancelDebtResponse {
  readonly debtIndia: Result<CancelDebtResponse>
  readonly debtPanama: Result<CancelDebtResponse>
}

/** A card that is given pays, and becomes the default one before anything else happens. */
export abstract class IDebtRepository {
  abstract getUserDebtDetailed(): Promise<Result<AllDebtInfoModel>>
  abstract cancelAllDebts(debts: AllDebtInfoModel, card?: CardResponseModel): Promise<Result<AllCancelDebtResponse>>
  abstract cancelV2Debt(card?: CardResponseModel): Promise<Result<CancelDebtResponse>>
  abstract cancelOrderDebt(order: OrderModel, card?: CardResponseModel): Promise<Result<CancelDebtResponse>>
}

/** The latest orders that are through and not paid in full. */
const ordersWithDebt = {
  filter: OrderHistoryFilter.none.copyWith({ orderWithDebt: true }),
  pageIndex: 1,
  size: 20,
  statuses: finalStatuses,
}

const paid = { value: { debtAlreadyPaid: false } }

export class DebtRepositoryImpl implements IDebtRepository {
  constructor(
    private readonly remoteSource: IDebtRemoteSource,
    private readonly orders: IOrdersRepository,
    private readonly wallet: IWalletRepository,
  ) {}

  async getUserDebtDetailed(): Promise<Result<AllDebtInfoModel>> {
    if (preferences.isGuest) return { failure: new SharedPreferencesFailure() }

    const [india, panama, orders] = await Promise.all([
      repositoryGenericFunction(() => this.remoteSource.getDebt(EnumApisVersion.v2)),
      repositoryGenericFunction(() => this.remoteSource.getDebt(EnumApisVersion.v3)),
      this.orders.getOrders(ordersWithDebt),
    ])
    if (india.failure) return india
    if (panama.failure) return panama
    if (orders.failure) return orders
    const debts = { debtIndia: india.value, debtPanama: panama.value, ordersWithDebt: orders.value.orders }
    return { value: new AllDebtInfoModel(debts) }
  }

  async cancelAllDebts(debts: AllDebtInfoModel, card?: CardResponseModel): Promise<Result<AllCancelDebtResponse>> {
    const { failure } = await this.#makeDefault(card)
    if (failure) return { failure }
    const [debtIndia, debtPanama] = await Promise.all([
      debts.debtIndia > 0 ? this.#settleV2() : paid,
      debts.debtPanama > 0 ? this.#settleV3(card) : paid,
    ])
    return { value: { debtIndia, debtPanama } }
  }

  async cancelV2Debt(card?: CardResponseModel): Promise<Result<CancelDebtResponse>> {
    const { failure } = await this.#makeDefault(card)
    return failure ? { failure } : this.#settleV2()
  }

  async cancelOrderDebt(order: OrderModel, card?: CardResponseModel): Promise<Result<CancelDebtResponse>> {
    const { failure } = await this.#makeDefault(card)
    return failure ? { failure } : this.#settleV3(card, order)
  }

  async #makeDefault(card?: CardResponseModel): Promise<Result<void>> {
    if (!card) return { value: undefined }
    const { id, shortName: ccnumber, ccexp, name, type: cardType } = card
    const request = new CardRequestModel({ ccnumber, cvv: '*', ccexp, name, cardType })
    const { failure } = await this.wallet.updateCustomerVault(request, id, true)
    return failure ? { failure: new OnChanginDefaultPaymentFailure() } : { value: undefined }
  }

  #settleV2(): Promise<Result<CancelDebtResponse>> {
    return repositoryGenericFunction(async () => {
      await this.remoteSource.cancelV2Debt()
      return { debtAlreadyPaid: false }
    })
  }

  #settleV3(card?: CardResponseModel, order?: OrderModel): Promise<Result<CancelDebtResponse>> {
    return repositoryGenericFunction(() => this.remoteSource.cancelV3Debt({ orderId: order?.id, cardId: card?.id }))
  }
}

injector.registerLazySingleton(
  IDebtRepository,
  (get) => new DebtRepositoryImpl(get(IDebtRemoteSource), get(IOrdersRepository), get(IWalletRepository)),
)
