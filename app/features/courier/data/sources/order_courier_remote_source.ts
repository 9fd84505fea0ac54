import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient } from '@/app/core/http/http_client'
import { CourierOrderModel } from '@/app/features/order/data/models/courier_order_model'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { utilSetDeviceInfoToQuery } from '@/app/utils/phone/util_device_info'
import type { OrderCourierModel } from '../models/order_courier_model'

export abstract class IOrderCourierRemoteSource {
  /** With `forceUpdate` also if it looks like the same order again. */
  abstract createOrderCourier(request: OrderCourierModel, forceUpdate: boolean): Promise<CourierOrderModel>
}

export class OrderCourierRemoteSource implements IOrderCourierRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  createOrderCourier(request: OrderCourierModel, forceUpdate: boolean): Promise<CourierOrderModel> {
    const order = request.isCorporate ? corporateForm(request) : personalForm(request)
    return serviceGenericFunction(
      async () => {
        const body = await utilSetDeviceInfoToQuery({ ...order, ...(forceUpdate && { force_update: true }) })
        const { data } = await this.httpClient.send({ method: 'POST', url: AppEndpoints.createOrderCourier, body })
        return CourierOrderModel.fromJson(data)
      },
      request.isCorporate ? 'CREATE_COURIER_CORPORATE' : 'CREATE_ORDER_COURIER',
    )
  }
}

/** Says nothing of what is unknown. */
function personalForm(request: OrderCourierModel): Record<string, unknown> {
  const { additionalInformation, ...order } = request.toJSON()
  return withoutNulls({ ...order, additionalInformation: withoutNulls(Object(additionalInformation)) })
}

/** The company pays: there is no card, and no phone to hide. */
function corporateForm(request: OrderCourierModel): Record<string, unknown> {
  const { payment_mode: _mode, client_id: _card, hide_phone: _phone, ...order } = request.toJSON()
  return order
}

const withoutNulls = (record: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null))

injector.registerLazySingleton(IOrderCourierRemoteSource, (get) => new OrderCourierRemoteSource(get(HttpClient)))
