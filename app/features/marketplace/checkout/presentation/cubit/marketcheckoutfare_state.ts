import type { Failures } from '@/app/core/error/failures'
import type { MarketFareModel } from '../../data/models/market_fare_model'

export class MarketcheckoutfareStateInitial {}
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
  | MarketcheckoutfareStateInitial
  | MarketcheckoutfareStateLoading
  | MarketcheckoutfareStateLoaded
  | MarketcheckoutfareStateError
