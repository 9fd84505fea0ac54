import { record } from '@/app/core/model/value'
import type { RouteMapModel } from '../../data/models/route_map_model'

interface Fields {
  /** The stops, each at the place that its `indexID` tells. */
  routes: readonly RouteMapModel[]
  /** The stop that the customer is completing or changing, as far as they have come. */
  routeEditing?: RouteMapModel
  /** The courier returns to the first stop. */
  isRoundTrip: boolean
}

/** An errand as the customer has put it together so far. */
export class RouteMapState extends record<Fields>() {
  /** With the last stop at the first, the way ends where it begins without being told so. */
  get areFirstAndLastPointsEqual(): boolean {
    const { routes } = this
    return routes.length > 2 && routes[0]!.position.equals(routes.at(-1)!.position)
  }

  /** Whether removing a stop would put the same place twice in a row. */
  areAdjacentPointsEqual(index: number): boolean {
    const [before, after] = [this.routes[index - 1], this.routes[index + 1]]
    return before !== undefined && after !== undefined && before.position.equals(after.position)
  }
}
