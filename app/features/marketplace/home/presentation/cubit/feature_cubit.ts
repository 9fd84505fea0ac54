import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { deliveryPlace } from '@/app/core/preferences/delivery_position'
import { AppMembershipsCubit } from '@/app/features/marketplace/memberships/presentation/cubit/app_memberships_cubit'
import { HomeStart } from '../../data/repositories/home_start'
import { FeatureStateError, FeatureStateInitial, FeatureStateLoaded, type FeatureState } from './feature_state'

/** What the Home tab features. */
export class FeatureCubit extends Cubit<FeatureState> {
  /** What the running load is for. A later one for another place takes over. */
  #loading: string | undefined

  constructor(
    private readonly homeStart: HomeStart,
    private readonly memberships: AppMembershipsCubit,
  ) {
    super(new FeatureStateInitial())
  }

  /** With `inPlace`, what is shown stays until the new is there. */
  async getFeatureMerchants({ inPlace = false } = {}): Promise<void> {
    const place = deliveryPlace()
    if (place === this.#loading) return
    void this.memberships.getAppMemberships()
    this.#loading = place
    const stays = inPlace && this.state instanceof FeatureStateLoaded
    if (!stays) this.emit(new FeatureStateInitial())
    const { failure, value } = await this.homeStart.featured.take()
    if (place !== this.#loading) return
    this.#loading = undefined
    if (!failure) this.emit(new FeatureStateLoaded(value))
    else if (!stays) this.emit(new FeatureStateError())
  }
}

injector.registerFactory(FeatureCubit, (get) => new FeatureCubit(get(HomeStart), get(AppMembershipsCubit)))
