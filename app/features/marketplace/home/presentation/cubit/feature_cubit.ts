import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record } from '@/app/core/model/value'
import { deliveryPlace } from '@/app/core/preferences/delivery_position'
import { AppMembershipsCubit } from '@/app/features/marketplace/memberships/presentation/cubit/app_memberships_cubit'
import type { FeatureModel } from '@/app/features/marketplace/merchants/data/models/feature_model'
import { HomeStart } from '../../data/repositories/home_start'

export class FeatureState extends record<{
  /** "loading" also before anything has been asked for. */
  status: 'loading' | 'loaded' | 'failed'
  sections: readonly FeatureModel[]
}>() {}

/** What the Home tab features. */
export class FeatureCubit extends Cubit<FeatureState> {
  /** What the running load is for. A later one for another place takes over. */
  #loading: string | undefined

  constructor(
    private readonly homeStart: HomeStart,
    private readonly memberships: AppMembershipsCubit,
  ) {
    const sections = homeStart.featured.takeEarly()
    super(new FeatureState(sections ? { status: 'loaded', sections } : { status: 'loading', sections: [] }))
  }

  /** With `inPlace`, what is shown stays until the new is there. */
  async getFeatureMerchants({ inPlace = false } = {}): Promise<void> {
    const place = deliveryPlace()
    if (place === this.#loading) return
    this.#loading = place
    const isNewest = this.newest()
    void this.memberships.getAppMemberships()
    const stays = inPlace && this.state.status === 'loaded'
    if (!stays) this.emit(new FeatureState({ status: 'loading', sections: [] }))
    const { value } = await this.homeStart.featured.take()
    if (!isNewest()) return
    this.#loading = undefined
    if (value) this.emit(new FeatureState({ status: 'loaded', sections: value }))
    else if (!stays) this.emit(new FeatureState({ status: 'failed', sections: [] }))
  }

  /** Whoever comes next does not wait for an answer that is not theirs. */
  override forgetCustomer(): void {
    this.#loading = undefined
  }
}

injector.registerFactory(FeatureCubit, (get) => new FeatureCubit(get(HomeStart), get(AppMembershipsCubit)))
