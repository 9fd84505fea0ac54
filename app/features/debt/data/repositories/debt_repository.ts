import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { SharedPreferencesFailure } from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import { OrderHistoryFilter } from '@/app/features/order/data/models/order_history_filter'
import { IOrdersRepository } from '@/app/features/order/data/repositories/orders_repository'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { AllDebtInfoModel } from '../models/all_debt_info_model'
import { IDebtRemoteSource } from '../sources/debt_remote_source'

export abstract class IDebtRepository {
  abstract getUserDebtDetailed(): Promise<Result<AllDebtInfoModel>>
}

/** The latest orders that are through and not paid in full. */
const ordersWithDebt = {
  filter: OrderHistoryFilter.none.copyWith({ orderWithDebt: true }),
  pageIndex: 1,
  size: 20,
  statuses: ['delivered', 'returned', 'cancelled', 'rejected', 'cancelled_by_merchant', 'cancelled_by_customer'],
}

export class DebtRepositoryImpl implements IDebtRepository {
  constructor(
    private readonly remoteSource: IDebtRemoteSource,
    private readonly orders: IOrdersRepository,
  ) {}

  async getUserDebtDetailed(): Promise<Result<AllDebtInfoModel>> {
    const isGuest = preferences.token === AppEndpoints.socketJWToken
    if (isGuest) return { failure: new SharedPreferencesFailure() }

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
}

injector.registerLazySingleton(
  IDebtRepository,
  (get) => new DebtRepositoryImpl(get(IDebtRemoteSource), get(IOrdersRepository)),
)
