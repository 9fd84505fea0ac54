import { Cubit, type Leaving } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { mayHaveHappened } from '@/app/core/error/failures'
import { translate } from '@/app/core/localization/translate'
import { readable } from '@/app/core/model/readers'
import { preferences } from '@/app/core/preferences/preferences'
import type { LocationAndAddress } from '@/app/features/location/data/models/location_and_address'
import { defaultPosition, ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import { ILocationRepository } from '@/app/features/location/data/repositories/location_repository'
import type { CourierOrderModel } from '@/app/features/order/data/models/courier_order_model'
import type { OrderModel } from '@/app/features/order/data/models/order_model'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { getVehicle, type VehicleType } from '../../data/models/fare_estimate_model'
import { RouteMapModel } from '../../data/models/route_map_model'
import { IMediaRepository } from '../../data/repositories/media_repository'
import { shrinkPhoto } from '../../utils/photos/shrink_photo'
import { shortString } from '../../utils/short_string'
import { RouteMapState, type ParcelPhoto } from './route_map_state'

/** There is a pin for each. */
export const mostStops = 7

export const mostPhotos = 2

/** Builds the errand of the customer, from the stops of its route on. It outlives the app's run. */
export class RouteMapCubit extends Cubit<RouteMapState> {
  /** Its customer's session has run out. */
  #isAwaited: boolean

  constructor(
    private readonly locationRepository: ILocationRepository,
    private readonly media: IMediaRepository,
  ) {
    super(keptErrand())
    this.#isAwaited = preferences.awaitedUserId !== '' && this.state.routes.length > 0
  }

  /** Adds a stop at the end, which the customer then completes. */
  addRoute({ location, address, instructions, isCovered }: LocationAndAddress): void {
    const { routes } = this.state
    const indexID = routes.length
    const stop = new RouteMapModel({ indexID, position: location, name: address, instructions, isValid: isCovered })
    this.#change({ routes: [...routes, stop], routeEditing: stop })
  }

  /** Opens a stop to changes; without one, what was changed so far is dropped. */
  editRoute(routeEditing?: RouteMapModel): void {
    this.#change({ routeEditing })
  }

  /** Changes the stop that is being edited, but not yet the route. */
  changeEditing(changes: Partial<Pick<RouteMapModel, 'position' | 'name' | 'instructions' | 'isValid'>>): void {
    this.#change({ routeEditing: this.state.routeEditing?.copyWith(changes) })
  }

  /** Takes what was changed over into the route. */
  updateRoute(): void {
    const { routes, routeEditing } = this.state
    if (!routeEditing) return
    this.#change({ routes: routes.with(routeEditing.indexID, routeEditing), routeEditing: undefined })
    this.#change({ isRoundTrip: this.state.areFirstAndLastPointsEqual })
  }

  /** Ends the editing of a stop that is complete and still as it was. */
  verifyEdit(): void {
    const { routes, routeEditing } = this.state
    if (routeEditing?.instructions.trim() && routeEditing.equals(routes[routeEditing.indexID])) this.editRoute()
  }

  deleteRoute({ indexID }: RouteMapModel): void {
    const { routes, routeEditing } = this.state
    const leftOf = (stops: readonly RouteMapModel[]) =>
      stops
        .filter((stop) => stop.indexID !== indexID)
        .map((stop) => (stop.indexID < indexID ? stop : stop.copyWith({ indexID: stop.indexID - 1 })))
    this.#change({ routes: leftOf(routes), routeEditing: routeEditing && leftOf([routeEditing])[0] })
    this.#change({ isRoundTrip: this.state.areFirstAndLastPointsEqual })
  }

  setRoundTrip(isRoundTrip: boolean): void {
    this.#change({ isRoundTrip })
  }

  /** A last stop at the place of the first is the way back, and no stop of its own: the first tells what to do there. */
  foldWayBack(): void {
    if (!this.state.areFirstAndLastPointsEqual) return
    const [first, ...others] = this.state.routes
    const { instructions } = others.pop()!
    const isTold = instructions === '' || instructions === first!.instructions
    const all = `${first!.instructions}\n${translate('instructions_on_return')} ${instructions}`
    this.#change({ routes: [isTold ? first! : first!.copyWith({ instructions: all }), ...others], isRoundTrip: true })
  }

  /** Whether the stop that is being chosen would have the same place as the one before or after it. */
  isPositionAdjacentToRoutePoint(position: ZuviLatLng): boolean {
    const { routes, routeEditing } = this.state
    const index = routeEditing?.indexID ?? routes.length
    return [routes[index - 1], routes[index + 1]].some((stop) => stop?.position.equals(position))
  }

  /** Any clear refusal is a "no". It fails only if nobody knows. */
  async isLocationWithinCoverage(position: ZuviLatLng): Promise<Result<boolean>> {
    const answer = await this.locationRepository.isLocationWithinCoverage(position)
    return answer.failure && !mayHaveHappened(answer.failure) ? { value: false } : answer
  }

  chooseVehicle(vehicle: VehicleType): void {
    this.#change({ vehicle })
  }

  /** Without a time, the courier comes as soon as possible. */
  schedule(scheduledFor?: Date): void {
    this.#change({ scheduledFor })
  }

  async addPictures(chosen: readonly File[]): Promise<void> {
    const isNewest = this.newest()
    this.#change({ isReadingPictures: true, hasLostPictures: false })
    const pictures = await Promise.all(chosen.map(readPhoto))
    if (isNewest()) this.#change({ isReadingPictures: false, pictures: [...this.state.pictures, ...pictures] })
  }

  removePicture(picture: ParcelPhoto): void {
    this.#change({ pictures: this.state.pictures.filter((other) => other !== picture) })
  }

  /** The photos that went along with a past errand, as far as they are still there. */
  async fetchPictures({ images }: CourierOrderModel): Promise<readonly File[]> {
    const answers = await Promise.all(images.slice(0, mostPhotos).map((address) => this.media.getImage(address)))
    return answers.flatMap(({ value }) => value ?? [])
  }

  /** Begins an errand like a past one. */
  repeatOrder({ deliveries, images, orderDetails }: CourierOrderModel, pictures: readonly File[]): void {
    const routes = deliveries.map(
      ({ latitude, longitude, address = '', notes }, indexID) =>
        new RouteMapModel({
          indexID,
          position: latitude && longitude ? new ZuviLatLng({ latitude, longitude }) : defaultPosition,
          name: address,
          instructions: shortString(notes),
          isValid: Boolean(latitude && longitude),
        }),
    )
    this.emitInitialState()
    this.#change({
      routes,
      routeEditing: routes.find(({ isValid }) => !isValid),
      isRoundTrip: orderDetails?.isOneway === 0,
      vehicle: getVehicle(orderDetails?.vehicleType?.name),
      pictures: pictures.map((file) => ({ file, isAccepted: true })),
      hasLostPictures: pictures.length < Math.min(images.length, mostPhotos),
    })
    this.foldWayBack()
  }

  /** The errand is to become one more order than these, of which the app may never hear. */
  beginOrder(orders: readonly OrderModel[]): void {
    this.#change({ ordersBefore: this.state.ordersBefore ?? orders.map(({ id }) => id) })
  }

  /** Also photos that are still being read belong to the former errand. */
  emitInitialState(): void {
    this.newest()
    this.#isAwaited = false
    this.emit(RouteMapState.empty())
  }

  override forgetCustomer({ mayReturn, isReplaced }: Leaving): void {
    if (mayReturn) this.#isAwaited = this.state.routes.length > 0
    else if (this.#isAwaited || !isReplaced) this.emitInitialState()
    // The phone has dropped whatever it kept.
    else this.emit(this.state)
  }

  protected override emit(state: RouteMapState): void {
    super.emit(state)
    const hasLostPictures = state.hasLostPictures || state.pictures.length > 0
    const kept = state.copyWith({ hasLostPictures })
    void preferences.set({ errand: kept.routes.length > 0 ? JSON.stringify(kept) : '' })
  }

  #change(changes: Partial<RouteMapState>): void {
    this.emit(this.state.copyWith({ ordersBefore: undefined, ...changes }))
  }
}

function keptErrand(): RouteMapState {
  const { errand } = preferences
  const kept = errand ? readable(RouteMapState)(JSON.parse(errand)) : undefined
  return kept?.copyWith({ pictures: [], isReadingPictures: false }) ?? RouteMapState.empty()
}

/** The service takes these kinds of pictures, wherever their names say so. */
async function readPhoto(file: File): Promise<ParcelPhoto> {
  const small = /jpe?g|gif|png|hei[cf]/i.test(file.name) ? await shrinkPhoto(file) : undefined
  return { file: small ?? file, isAccepted: small !== undefined }
}

injector.registerLazySingleton(
  RouteMapCubit,
  (get) => new RouteMapCubit(get(ILocationRepository), get(IMediaRepository)),
)
