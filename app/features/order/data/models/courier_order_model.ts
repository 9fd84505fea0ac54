import { model } from '@/app/core/model/model'
import { listOf, text, withDefault } from '@/app/core/model/readers'
import { isOrderCancelled } from '../../enums/enum_order_status'
import { orderFields } from './order_fields'

/** An errand or a parcel that a courier takes along a way of several stops. */
export class CourierOrderModel extends model({
  ...orderFields,
  images: ['images', withDefault(listOf(text), [])],
  deliveryNotes: ['delivery_notes', withDefault(text, '')],
  driverNotes: ['driver_notes', withDefault(text, '')],
}) {
  /** Courier orders belong to the older backend, which tells no version. */
  declare readonly metadata: undefined

  get calculatedTotal(): number {
    if (isOrderCancelled(this.orderStatus)) return 0
    return this.additionalInfo?.deliveryChargeBreakdown?.total || this.additionalInfo?.total || 0
  }
}
