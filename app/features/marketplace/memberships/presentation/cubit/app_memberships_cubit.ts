import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record } from '@/app/core/model/value'
import { askUntilThere } from '@/app/utils/calls/ask_until_there'
import { shareRunning } from '@/app/utils/calls/share_running'
import type { MembershipsListModel } from '../../data/models/memberships_list_model'
import { IMembershipsRepository } from '../../data/repositories/memberships_repository'

export class AppMembershipsState extends record<{ merchantsWithMemberships?: MembershipsListModel }>() {}

/** The clubs whose merchants ask for a membership. */
export class AppMembershipsCubit extends Cubit<AppMembershipsState> {
  constructor(private readonly repository: IMembershipsRepository) {
    super(new AppMembershipsState({}))
  }

  /** Loads them once. While they are missing, nobody is asked for a membership. */
  async getAppMemberships(): Promise<void> {
    await this.#load()
    void this.#askAgain()
  }

  readonly #load = shareRunning(async (): Promise<void> => {
    if (this.state.merchantsWithMemberships) return
    const { value } = await this.repository.getMerchantsIdsWithMembership()
    this.emit(new AppMembershipsState({ merchantsWithMemberships: value }))
  })

  readonly #askAgain = askUntilThere(
    () => this.state.merchantsWithMemberships !== undefined,
    () => this.#load(),
  )

  /** What the merchants of the PriceSmart club are linked to. */
  getCorporateId(): string | undefined {
    const memberships = this.state.merchantsWithMemberships?.availableMemberships
    return memberships?.find(({ handle }) => handle?.includes('pricesmart'))?.linkedId
  }
}

injector.registerLazySingleton(AppMembershipsCubit, (get) => new AppMembershipsCubit(get(IMembershipsRepository)))
