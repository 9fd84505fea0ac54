import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import * as failures from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import { DebtInfoCubit } from '@/app/features/debt/presentation/cubit/debt_info_cubit'
import { AdditionalInfo, DeliveryPolyline } from '@/app/features/order/data/models/additional_info'
import type { CourierOrderModel } from '@/app/features/order/data/models/courier_order_model'
import { Delivery } from '@/app/features/order/data/models/delivery'
import { OrdersInProgressCubit } from '@/app/features/order/presentation/cubit/orders_in_progress_cubit'
import { CardListCubit } from '@/app/features/wallet/presentation/cubit/card_list_cubit'
import { isErrandPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { payHeard } from '@/app/utils/calls/pay_heard'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { isOfCompany, refusalOf } from '../../data/models/courier_refusal'
import { nameOfVehicle, type FareEstimateModel } from '../../data/models/fare_estimate_model'
import { OrderCourierModel } from '../../data/models/order_courier_model'
import { IMediaRepository } from '../../data/repositories/media_repository'
import { IOrderCourierRepository } from '../../data/repositories/order_courier_repository'
import { getDateTimeAPI } from '../../utils/delivery_time_texts'
import { shortString } from '../../utils/short_string'
import * as states from './order_courier_state'
import { PolylinesRoutesCubit } from './polylines_routes_cubit'
import { RouteMapCubit } from './route_map_cubit'
import { VehicletypeCubit } from './vehicletype_cubit'

/** Turns the errand that the customer has put together into an order. */
export class OrderCourierCubit extends Cubit<states.OrderCourierState> {
  constructor(
    private readonly repository: IOrderCourierRepository,
    private readonly media: IMediaRepository,
    private readonly route: RouteMapCubit,
    private readonly polylines: PolylinesRoutesCubit,
    private readonly fares: VehicletypeCubit,
    private readonly cards: CardListCubit,
    private readonly debtInfo: DebtInfoCubit,
    private readonly ordersInProgress: OrdersInProgressCubit,
  ) {
    super(new states.OrderCourierStateInitial())
  }

  /**
   * Gives what has become of it; nothing while another is being created, or if the errand was given up meanwhile. With
   * `forceUpdate` also if there is such an order already.
   */
  async createOrder({ forceUpdate = false } = {}): Promise<states.OrderCourierState | undefined> {
    if (this.state instanceof states.OrderCourierStateLoading) return undefined
    // Nobody pays for what they haven't seen.
    if (!this.fares.isUpToDate) await this.fares.getVehiclesFare()
    else if (this.fares.selected) return this.#createOrder(this.fares.selected, forceUpdate)
    return undefined
  }

  setInitial(): void {
    this.newest()
    this.emit(new states.OrderCourierStateInitial())
  }

  override forgetCustomer(): void {
    this.setInitial()
  }

  async #createOrder(fare: FareEstimateModel, forceUpdate: boolean): Promise<states.OrderCourierState | undefined> {
    const isNewest = this.newest()
    this.emit(new states.OrderCourierStateLoading())
    // What stands there at the tap counts, whatever changes while the photos are on their way.
    const errand = this.#describe(fare)
    this.route.beginOrder(this.ordersInProgress.state)
    // It goes out also without its photos.
    const pictures = this.route.state.pictures.filter(({ isAccepted }) => isAccepted)
    const uploads = await Promise.all(pictures.map(({ file }) => this.media.uploadImage(file)))
    if (!isNewest()) return undefined
    const images = uploads.flatMap(({ value }) => value ?? [])
    const request = errand.copyWith({ images })
    const answer = await payHeard(
      this.route.state.routes.map(({ name }) => name).join(),
      { failure: new failures.NoInternetFailure() },
      () => this.repository.createOrderCourier(request, forceUpdate),
    )
    const { failure, value: order } = answer
    const outcome = failure
      ? await this.#refusalOf(failure, request)
      : new states.OrderCourierStateLoaded(order, images.length < pictures.length)
    const isCompanyUnwilling = outcome instanceof states.OrderCourierStateError && isOfCompany(outcome.refusal)
    if (!request.isCorporate || !isCompanyUnwilling) this.#log(request, answer, outcome)
    if (order) this.ordersInProgress.handleOrderChange(order)
    else if (failures.mayHaveHappened(failure)) void this.ordersInProgress.getOrders()
    // Whose session has ended meanwhile may have ordered all the same.
    if (!isNewest()) return failure && failures.mayHaveHappened(failure) ? outcome : undefined
    this.emit(outcome)
    return outcome
  }

  #describe(fare: FareEstimateModel): OrderCourierModel {
    const { routes, isRoundTrip, deliveryTime } = this.route.state
    const way = this.polylines.state
    const [first, ...others] = way.orderOf(routes)
    if (!first) throw new Error('The errand has no stop')
    const { charges } = fare
    const isCorporate = isErrandPaidByCompany()
    return new OrderCourierModel({
      details: shortString(first.instructions),
      fromAddress: first.name,
      fromLatitude: first.position.latitude,
      fromLongitude: first.position.longitude,
      deliveries: others.map(
        ({ name: address, position, instructions: notes }) =>
          new Delivery({ address, ...position.toJSON(), notes, images: [], signatures: [], receipt: [] }),
      ),
      vehicleType: fare.externalId,
      regionId: 1730,
      paymentMode: 'NMI',
      clientId: this.cards.getSelectedCard()?.clientId ?? '',
      isImmediate: !deliveryTime,
      deliveryTime: deliveryTime ? getDateTimeAPI(deliveryTime) : '',
      isOneway: !isRoundTrip,
      hidePhone: preferences.hidePhone,
      images: [],
      isCorporate: isCorporate ? 1 : 0,
      // No page asks what the parcel is worth.
      category: 'lessthan100',
      additionalinformation: new AdditionalInfo({
        total: fare.total,
        taxes: fare.itbms,
        subtotal: fare.subtotal,
        baseFare: charges.baseFare ?? '',
        taxesFare: charges.taxes ?? '',
        additionalDistance: charges.distanceFare ?? '',
        additionalPoint: charges.deliveryFare ?? '',
        returnFare: charges.returnFare ?? '',
        waitTimeFare: charges.waitTimeFare,
        timeFare: charges.timeFare,
        totalDuration: `${way.totalDuration}`,
        totalDistance: way.totalDistance,
        deliveryPolyline: (way.response?.legs ?? []).map((leg) => new DeliveryPolyline(leg)),
      }),
    })
  }

  async #refusalOf(failure: failures.Failures, { isCorporate }: OrderCourierModel): Promise<states.OrderCourierState> {
    if (failure instanceof failures.OrderDuplicatedFailure)
      return new states.OrderCourierStateOrderDuplicatedFailure(failure.orderId)
    // Another card changes nothing for what the company pays.
    if (failure instanceof failures.CardErrorNotFundsFailure && !isCorporate)
      return new states.OrderCourierStateCardError()
    if (failure instanceof failures.UserInDebtFailure) {
      const amount = await this.debtInfo.getDebtBehind(failure.message)
      if (amount !== undefined)
        return new states.OrderCourierStateDebtError(amount, isCorporate === 1, failure.message || amount.toFixed(2))
    }
    return new states.OrderCourierStateError(refusalOf(failure))
  }

  #log(request: OrderCourierModel, { failure, value }: Result<CourierOrderModel>, outcome: states.OrderCourierState) {
    const { vehicle } = this.route.state
    new ZuviAnalytics().logOrderCourier(request, {
      cardBrand: request.isCorporate ? 'ZuviCash' : (this.cards.getSelectedCard()?.creditCardBrand ?? ''),
      vehicleType: nameOfVehicle(vehicle),
      error: failure ? errorOf(outcome, failure) : '',
      orderId: value?.orderId ?? '',
    })
  }
}

const errors = {
  corporate_disable_for_courier: 'corporateDisableForCourierFailure',
  corporate_disable_for_marketplace: 'corporateDisableForMarketplaceFailure',
  corporate_disable_with_account: 'corporateDisableWithAccountFailure',
  corporate_insufficient_balance: 'CorporateInsufficientBalanceFailure',
  out_of_coverage: 'OutOfCoverage',
  blocked: 'ZuviBlock: ',
  refused: 'Error Desconocido',
  unknown: 'Error Desconocido',
}

/** How the analytics name a refusal. */
function errorOf(state: states.OrderCourierState, failure: failures.Failures): string {
  const message = 'message' in failure ? String(failure.message ?? '') : ''
  if (state instanceof states.OrderCourierStateOrderDuplicatedFailure) return `Order duplicated: ${state.orderId}`
  if (state instanceof states.OrderCourierStateCardError) return `CardError: ${message}`
  if (state instanceof states.OrderCourierStateDebtError) return `DebtError: ${message}`
  if (!(state instanceof states.OrderCourierStateError)) return ''
  return errors[state.refusal] + (state.refusal === 'blocked' ? message : '')
}

injector.registerLazySingleton(
  OrderCourierCubit,
  (get) =>
    new OrderCourierCubit(
      get(IOrderCourierRepository),
      get(IMediaRepository),
      get(RouteMapCubit),
      get(PolylinesRoutesCubit),
      get(VehicletypeCubit),
      get(CardListCubit),
      get(DebtInfoCubit),
      get(OrdersInProgressCubit),
    ),
)
