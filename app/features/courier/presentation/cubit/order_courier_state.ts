import type { CourierOrderModel } from '@/app/features/order/data/models/courier_order_model'
import type { CourierRefusal } from '../../data/models/courier_refusal'

export class OrderCourierStateInitial {}
export class OrderCourierStateLoading {}
export class OrderCourierStateLoaded {
  constructor(
    readonly order: CourierOrderModel,
    /** The courier won't see all photos. */
    readonly hasLostPictures: boolean,
  ) {}
}
/** There is such an order already. */
export class OrderCourierStateOrderDuplicatedFailure {
  constructor(readonly orderId: string) {}
}
export class OrderCourierStateCardError {}
export class OrderCourierStateDebtError {
  constructor(
    readonly amount: number,
    readonly isCorporate: boolean,
    /** What the refusal says of the debt. */
    readonly message: string,
  ) {}
}
export class OrderCourierStateError {
  constructor(readonly refusal: CourierRefusal) {}
}

export type OrderCourierState =
  | OrderCourierStateInitial
  | OrderCourierStateLoading
  | OrderCourierStateLoaded
  | OrderCourierStateOrderDuplicatedFailure
  | OrderCourierStateCardError
  | OrderCourierStateDebtError
  | OrderCourierStateError
