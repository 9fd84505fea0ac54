import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record } from '@/app/core/model/value'
import type { MembershipsListModel } from '../../data/models/memberships_list_model'
import { IMembershipsRepository } from '../../data/repositories/memberships_repository'

export class AppMembershipsState extends record<{
  merchantsWithMemberships?: MembershipsListModel
  isLoading: boolean
  hasError: boolean
}>() {}

/** The clubs whose merchants ask for a membership. */
export class AppMembershipsCubit extends Cubit<AppMembershipsState> {
  constructor(private readonly repository: IMembershipsRepository) {
    super(new AppMembershipsState({ merchantsWithMemberships: undefined, isLoading: false, hasError: false }))
  }

  /** Loads them once; the next call after a failure tries again. */
  async getAppMemberships(): Promise<void> {
    const { merchantsWithMemberships, isLoading } = this.state
    if (merchantsWithMemberships || isLoading) return
    this.emit(this.state.copyWith({ isLoading: true, hasError: false }))
    const { failure, value } = await this.repository.getMerchantsIdsWithMembership()
    this.emit(new AppMembershipsState({ merchantsWithMemberships: value, isLoading: false, hasError: !!failure }))
  }

  /** What the merchants of the PriceSmart club are linked to. */
  getCorporateId(): string | undefined {
    const memberships = this.state.merchantsWithMemberships?.availableMemberships
    return memberships?.find(({ handle }) => handle?.includes('pricesmart'))?.linkedId
  }
}

injector.registerLazySingleton(AppMembershipsCubit, (get) => new AppMembershipsCubit(get(IMembershipsRepository)))
