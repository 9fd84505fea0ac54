import type { Failures } from '@/app/core/error/failures'
import type { MarketFareModel } from '../../data/models/market_fare_model'

/** There is no fare yet. */
export class MarketcheckoutfareStateLoading {}
export class MarketcheckoutfareStateLoaded {
  constructor(readonly marketFare: MarketFareModel) {}
}
export class MarketcheckoutfareStateError {
  constructor(
    readonly failure: Failures,
    /** The customer has just chosen the place. */
    readonly isPlaceNew: boolean,
  ) {}
}

export type MarketcheckoutfareState =
  | MarketcheckoutfareStateLoading
  | MarketcheckoutfareStateLoaded
  | MarketcheckoutfareStateError
