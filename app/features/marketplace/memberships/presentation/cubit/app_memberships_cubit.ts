import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record } from '@/app/core/model/value'
import { shareRunning } from '@/app/utils/calls/share_running'
import type { MembershipsListModel } from '../../data/models/memberships_list_model'
import { IMembershipsRepository } from '../../data/repositories/memberships_repository'

export class AppMembershipsState extends record<{ merchantsWithMemberships?: MembershipsListModel }>() {}

/** The clubs whose merchants ask for a membership. */
export class AppMembershipsCubit extends Cubit<AppMembershipsState> {
  constructor(private readonly repository: IMembershipsRepository) {
    super(new AppMembershipsState({}))
  }

  /** Loads them once; the next call after a failure tries again. */
  readonly getAppMemberships = shareRunning(async (): Promise<void> => {
    if (this.state.merchantsWithMemberships) return
    const { value } = await this.repository.getMerchantsIdsWithMembership()
    this.emit(new AppMembershipsState({ merchantsWithMemberships: value }))
  })

  /** What the merchants of the PriceSmart club are linked to. */
  getCorporateId(): string | undefined {
    const memberships = this.state.merchantsWithMemberships?.availableMemberships
    return memberships?.find(({ handle }) => handle?.includes('pricesmart'))?.linkedId
  }
}

injector.registerLazySingleton(AppMembershipsCubit, (get) => new AppMembershipsCubit(get(IMembershipsRepository)))
