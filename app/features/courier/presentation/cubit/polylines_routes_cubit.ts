import { Cubit, type Leaving } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { RouteMapModel } from '../../data/models/route_map_model'
import { IPolylinesRepository } from '../../data/repositories/polylines_repository'
import { PolylinesRoutesState } from './polylines_routes_state'

/** Finds the way through the stops, and a shorter one in another order if the customer wants that. */
export class PolylinesRoutesCubit extends Cubit<PolylinesRoutesState> {
  /** Stands for the route that ways are looked for; another one has another. */
  #route = {}
  /** Its customer's session has run out. */
  #isAwaited = false

  constructor(private readonly repository: IPolylinesRepository) {
    super(noWay())
  }

  async getPolyLinesOptimize(routes: readonly RouteMapModel[], optimize: boolean, roundTrip: boolean): Promise<void> {
    const isNewest = this.newest()
    const route = this.#route
    if (!optimize && this.state.plainResponse) return this.#change({ status: 'loaded', isOptimized: false })

    this.#change({ status: 'loading', isOptimized: optimize })
    const { value } = await this.repository.getPolylinesRemote(routes, { optimize, roundTrip })
    if (value && !optimize && route === this.#route) {
      // Also if the best order is wanted by now, which may not be found.
      const isLooking = !isNewest() && this.state.status === 'loading'
      return this.#change({ status: isLooking ? 'loading' : 'loaded', plainResponse: value })
    }
    if (!isNewest()) return
    const { plainResponse } = this.state
    if (!value) this.#change({ status: 'failed', isOptimized: false })
    else if (plainResponse && value.totalDistance >= plainResponse.totalDistance)
      this.#change({ status: 'not_shorter', isOptimized: false })
    else this.#change({ status: 'loaded', isOptimized: true, optimizedResponse: value })
  }

  /** The route changes: no way counts any more. */
  emitInitState(): void {
    this.newest()
    this.#isAwaited = false
    this.#route = {}
    this.emit(noWay())
  }

  override forgetCustomer({ mayReturn, isReplaced }: Leaving): void {
    if (mayReturn) this.#isAwaited = true
    else if (this.#isAwaited || !isReplaced) this.emitInitState()
  }

  /** Without the wish for the best order there is none. */
  #change(changes: Partial<PolylinesRoutesState>): void {
    const state = this.state.copyWith(changes)
    this.emit(state.isOptimized ? state : state.copyWith({ optimizedResponse: undefined }))
  }
}

const noWay = () => new PolylinesRoutesState({ status: 'initial', isOptimized: false })

injector.registerLazySingleton(PolylinesRoutesCubit, (get) => new PolylinesRoutesCubit(get(IPolylinesRepository)))
