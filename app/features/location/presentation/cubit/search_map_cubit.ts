import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import type { SearchPlaceResponse } from '../../data/models/search_place_response'
import type { ZuviLatLng } from '../../data/models/zuvi_lat_lng'
import { ILocationRepository } from '../../data/repositories/location_repository'
import {
  SearchMapStateError,
  SearchMapStateInitial,
  SearchMapStateLoaded,
  SearchMapStateLoading,
  type SearchMapState,
} from './search_map_state'

/** The places that a search has found. Only the latest search counts; what older ones still bring is dropped. */
export class SearchMapCubit extends Cubit<SearchMapState> {
  /** The text that was last searched for. */
  query = ''
  #latest: Promise<unknown> | undefined

  constructor(private readonly repository: ILocationRepository) {
    super(new SearchMapStateInitial())
  }

  async searchPlacesByText(query: string): Promise<void> {
    this.query = query
    await this.#show(this.repository.searchPlacesByText(query))
  }

  async searchPlacesByGeolocationAndDistance(point: ZuviLatLng): Promise<void> {
    await this.#show(this.repository.searchPlacesByGeolocationAndDistance(point))
  }

  emitInitial(): void {
    this.#latest = undefined
    this.emit(new SearchMapStateInitial())
  }

  async #show(search: Promise<Result<SearchPlaceResponse>>): Promise<void> {
    this.#latest = search
    this.emit(new SearchMapStateLoading())
    const { failure, value } = await search
    if (this.#latest === search) this.emit(failure ? new SearchMapStateError() : new SearchMapStateLoaded(value))
  }
}

injector.registerFactory(SearchMapCubit, (get) => new SearchMapCubit(get(ILocationRepository)))
