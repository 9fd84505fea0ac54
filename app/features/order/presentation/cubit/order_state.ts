import { record } from '@/app/core/model/value'
import type { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import type { OrderModel } from '../../data/models/order_model'
import { EnumOrderStatus } from '../../enums/enum_order_status'
import { EnumOrderType } from '../../enums/enum_order_type'
import { numberOfOrder } from '../../utils/number_of_order'

/** What is known of an order without having it. */
export interface KnownOrder {
  readonly orderId: string
  readonly currentState?: EnumOrderStatus
  readonly orderType?: EnumOrderType
  readonly apiVersion?: EnumApisVersion
}

interface Fields {
  known: KnownOrder
  /** Once there is one, it stays until a newer state of it comes. */
  order?: OrderModel
  /** There is none, and none is on its way. */
  hasFailed: boolean
  /** The customer has no such order. */
  isMissing?: boolean
}

export class OrderState extends record<Fields>() {
  get status(): EnumOrderStatus {
    return this.order?.orderStatus ?? this.known.currentState ?? EnumOrderStatus.accepted
  }

  get type(): EnumOrderType {
    return this.order?.type ?? this.known.orderType ?? EnumOrderType.merchant
  }

  get orderNumber(): string | undefined {
    return this.order && numberOfOrder(this.order)
  }
}
