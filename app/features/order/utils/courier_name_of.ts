import { translate } from '@/app/core/localization/translate'
import type { OrderModel } from '../data/models/order_model'

/** Who brings an order, as far as they are known. */
export function courierNameOf({ orderDetails }: OrderModel): string {
  const { firstName = '', lastName = '' } = orderDetails?.fleet ?? {}
  return firstName.trim() && lastName.trim() ? `${firstName} ${lastName}` : translate('order_default_driver_name')
}
