import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import type { SearchPlaceResponse } from '../../data/models/search_place_response'
import type { ZuviLatLng } from '../../data/models/zuvi_lat_lng'
import { ILocationRepository } from '../../data/repositories/location_repository'
import type { SearchMapState } from './search_map_state'

const nothing: SearchMapState = { status: 'initial', query: '', results: [] }

/** The places that a search has found. */
export class SearchMapCubit extends Cubit<SearchMapState> {
  constructor(private readonly repository: ILocationRepository) {
    super(nothing)
  }

  searchPlacesByText(query: string): Promise<void> {
    return this.#show(query, this.repository.searchPlacesByText(query))
  }

  searchPlacesByGeolocationAndDistance(point: ZuviLatLng): Promise<void> {
    return this.#show('', this.repository.searchPlacesByGeolocationAndDistance(point))
  }

  /** Other words follow. What these have found goes at once, not when a finger is about to choose from it. */
  awaitWords(): void {
    this.newest()
    this.emit({ ...nothing, status: 'loading' })
  }

  emitInitial(): void {
    this.newest()
    this.emit(nothing)
  }

  async #show(query: string, search: Promise<Result<SearchPlaceResponse>>): Promise<void> {
    const isNewest = this.newest()
    this.emit({ status: 'loading', query, results: [] })
    const { value } = await search
    if (isNewest()) this.emit({ status: value ? 'loaded' : 'failed', query, results: value?.results ?? [] })
  }
}

injector.registerFactory(SearchMapCubit, (get) => new SearchMapCubit(get(ILocationRepository)))
