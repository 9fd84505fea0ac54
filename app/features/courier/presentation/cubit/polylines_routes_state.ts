import { record } from '@/app/core/model/value'
import { reorderRoutes, type PolyLinesResponse } from '../../data/models/poly_lines_response'
import type { RouteMapModel } from '../../data/models/route_map_model'

interface Fields {
  status: 'initial' | 'loading' | 'loaded' | 'failed' | 'not_shorter'
  /** In the customer's own order. */
  plainResponse?: PolyLinesResponse
  /** In the best order, while it is wanted and known. */
  optimizedResponse?: PolyLinesResponse
  /** The customer wants the best order. */
  isOptimized: boolean
}

/** The way through the stops. */
export class PolylinesRoutesState extends record<Fields>() {
  /** The way that the courier will take. */
  get response(): PolyLinesResponse | undefined {
    return this.optimizedResponse ?? this.plainResponse
  }

  /** In whole minutes. */
  get totalDuration(): number {
    return Math.round((this.response?.totalDuration ?? 0) / 60)
  }

  /** In kilometres. */
  get totalDistance(): string {
    return this.response ? (this.response.totalDistance / 1000).toFixed(2) : '0'
  }

  /** The stops in the order in which the courier comes to them. */
  orderOf(routes: readonly RouteMapModel[]): readonly RouteMapModel[] {
    return this.optimizedResponse ? reorderRoutes(routes, this.optimizedResponse.waypointOrder) : routes
  }
}
