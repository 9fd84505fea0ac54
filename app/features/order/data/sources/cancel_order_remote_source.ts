import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient } from '@/app/core/http/http_client'
import { fromDynamicToString, listOf } from '@/app/core/model/readers'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { utilSetDeviceInfoToQuery } from '@/app/utils/phone/util_device_info'
import { EnumOrderType } from '../../enums/enum_order_type'
import type { OrderModel } from '../models/order_model'

export abstract class ICancelOrderRemoteSource {
  /** Why customers cancel, to choose from. */
  abstract getReasonsForCancelingOrder(): Promise<readonly string[]>
  abstract cancelOrder(order: OrderModel): Promise<void>
  abstract sendReasonForCancelingOrder(order: OrderModel, reason: string): Promise<void>
}

const reason = 'cancelled_by_customer'

export class CancelOrderRemoteSource implements ICancelOrderRemoteSource {
  constructor(private readonly client: HttpClient) {}

  getReasonsForCancelingOrder(): Promise<readonly string[]> {
    return serviceGenericFunction(async () => {
      const { data } = await this.client.send({ url: AppEndpoints.getCancelReasons })
      return listOf(fromDynamicToString)(data)
    }, 'GET_REASONS_FOR_CANCELING_ORDER')
  }

  cancelOrder(order: OrderModel): Promise<void> {
    return serviceGenericFunction(async () => {
      const isNewerBackends = order.type === EnumOrderType.merchant && UtilApiVersion.isV3(order)
      const request = isNewerBackends
        ? {
            method: 'PATCH',
            url: AppEndpoints.v3CancelMarketplaceOrder,
            body: { order_id: order.id, reason, type: 'merchant' },
          }
        : { method: 'PUT', url: olderAddressOf(order), body: { reasons: reason } }
      await this.client.send({ ...request, body: await utilSetDeviceInfoToQuery(request.body) })
    }, 'CANCEL_ORDER')
  }

  sendReasonForCancelingOrder(order: OrderModel, reason: string): Promise<void> {
    return serviceGenericFunction(async () => {
      const url = `${reasonAddresses(order)[order.type]}/${encodeURIComponent(order.externalOrderId)}`
      await this.client.send({ method: 'PUT', url, body: { reasons: reason } })
    }, 'SEND_REASON_FOR_CANCELING_ORDER')
  }
}

/** The older backend knows errands by another number than the other orders. */
function olderAddressOf({ type, orderId, externalOrderId }: OrderModel): string {
  const { cancelMarketplaceOrder, cancelPreOrder, cancelCourierOrder } = AppEndpoints
  if (type === EnumOrderType.merchant) return `${cancelMarketplaceOrder}/${encodeURIComponent(externalOrderId)}`
  if (type === EnumOrderType.preOrder) return `${cancelPreOrder}/${encodeURIComponent(externalOrderId)}`
  return `${cancelCourierOrder}/${encodeURIComponent(orderId)}`
}

const reasonAddresses = (order: OrderModel): Readonly<Record<EnumOrderType, string>> => ({
  [EnumOrderType.merchant]: UtilApiVersion.endpointsOf(order).sendMarketplaceCancelOrderReasonUrl,
  [EnumOrderType.preOrder]: AppEndpoints.sendPreOrderCancelOrderReason,
  [EnumOrderType.courier]: AppEndpoints.sendCourierCancelOrderReason,
  [EnumOrderType.dhl]: AppEndpoints.sendCourierCancelOrderReason,
})

injector.registerLazySingleton(ICancelOrderRemoteSource, (get) => new CancelOrderRemoteSource(get(HttpClient)))
