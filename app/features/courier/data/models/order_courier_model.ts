import { model } from '@/app/core/model/model'
import { boolean, integer, listOf, number, optional, text } from '@/app/core/model/readers'
import { AdditionalInfo } from '@/app/features/order/data/models/additional_info'
import { Delivery } from '@/app/features/order/data/models/delivery'

/** An errand as the backend takes it. The first stop stands outside of the others. */
export class OrderCourierModel extends model({
  details: ['details', text],
  fromAddress: ['from_address', text],
  fromLatitude: ['from_latitude', number],
  fromLongitude: ['from_longitude', number],
  deliveries: ['deliveries', listOf(Delivery)],
  /** The id of the fare. */
  vehicleType: ['vehicle_type', optional(text)],
  regionId: ['region_id', integer],
  paymentMode: ['payment_mode', text],
  /** That of the card. */
  clientId: ['client_id', text],
  isImmediate: ['is_immediate', boolean],
  deliveryTime: ['delivery_time', text],
  isOneway: ['is_oneway', boolean],
  hidePhone: ['hide_phone', boolean],
  images: ['images', listOf(text)],
  /** 1 if the customer's company pays, else 0. */
  isCorporate: ['is_corporate', integer],
  category: ['category', text],
  additionalinformation: ['additionalInformation', AdditionalInfo],
}) {}
