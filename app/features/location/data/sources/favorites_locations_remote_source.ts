import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient } from '@/app/core/http/http_client'
import { readableOf } from '@/app/core/model/readers'
import { EnumFavoriteLocationType } from '@/app/features/profile/enums/enum_favorite_location_type'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { CustomerAddress } from '../models/customer_address'

export abstract class IFavoritesLocationsRemoteSource {
  /** The newest first. */
  abstract getCustomerAddresses(): Promise<readonly CustomerAddress[]>
  abstract saveCustomerAddresses(address: CustomerAddress): Promise<boolean>
  abstract updateCustomerAddress(address: CustomerAddress): Promise<boolean>
  abstract deleteCustomerAddress(address: CustomerAddress): Promise<boolean>
}

export class FavoritesLocationsRemoteSource implements IFavoritesLocationsRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getCustomerAddresses(): Promise<readonly CustomerAddress[]> {
    return serviceGenericFunction(async () => {
      const { data } = await this.httpClient.send({ url: AppEndpoints.customerAddress })
      return readableOf(CustomerAddress)(data)
        .map((address) =>
          address.type === EnumFavoriteLocationType.recent ? address.copyWith({ additionalInstructions: '' }) : address,
        )
        .toSorted((a, b) => (a.createdAt && b.createdAt ? b.createdAt.getTime() - a.createdAt.getTime() : 0))
    }, 'GET_CUSTOMER_ADDRESSES')
  }

  saveCustomerAddresses(address: CustomerAddress): Promise<boolean> {
    return serviceGenericFunction(async () => {
      const body = bodyOf(address)
      await this.httpClient.send({ method: 'POST', url: AppEndpoints.customerAddress, body })
      return true
    }, 'SAVE_CUSTOMER_ADDRESS')
  }

  updateCustomerAddress(address: CustomerAddress): Promise<boolean> {
    return serviceGenericFunction(async () => {
      const { status } = await this.httpClient.send({ method: 'PATCH', url: urlOf(address), body: bodyOf(address) })
      return status === 204
    }, 'UPDATE_CUSTOMER_ADDRESS')
  }

  deleteCustomerAddress(address: CustomerAddress): Promise<boolean> {
    return serviceGenericFunction(async () => {
      const { status } = await this.httpClient.send({ method: 'DELETE', url: urlOf(address) })
      return status === 204
    }, 'DELETE_CUSTOMER_ADDRESS')
  }
}

const urlOf = ({ id = '' }: CustomerAddress) => `${AppEndpoints.customerAddress}/${encodeURIComponent(id)}`

/** What the customer can change. */
function bodyOf(address: CustomerAddress): object {
  const { _id, created_at: _createdAt, ...body } = address.toJSON()
  return body
}

injector.registerLazySingleton(
  IFavoritesLocationsRemoteSource,
  (get) => new FavoritesLocationsRemoteSource(get(HttpClient)),
)
