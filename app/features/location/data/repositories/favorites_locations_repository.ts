import { injector } from '@/app/core/DI/service_locator'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { CustomerAddress } from '../models/customer_address'
import { IFavoritesLocationsRemoteSource } from '../sources/favorites_locations_remote_source'

/** The addresses that the customer has saved. */
export abstract class IFavoritesLocationsRepository {
  abstract getAddresses(): Promise<Result<readonly CustomerAddress[]>>
  abstract saveAddress(address: CustomerAddress): Promise<Result<boolean>>
  abstract updateAddress(address: CustomerAddress): Promise<Result<boolean>>
  abstract deleteAddress(address: CustomerAddress): Promise<Result<boolean>>
}

export class FavoritesLocationsRepositoryImpl implements IFavoritesLocationsRepository {
  constructor(private readonly remoteSource: IFavoritesLocationsRemoteSource) {}

  getAddresses(): Promise<Result<readonly CustomerAddress[]>> {
    return repositoryGenericFunction(() => this.remoteSource.getCustomerAddresses())
  }

  saveAddress(address: CustomerAddress): Promise<Result<boolean>> {
    return repositoryGenericFunction(() => this.remoteSource.saveCustomerAddresses(address))
  }

  updateAddress(address: CustomerAddress): Promise<Result<boolean>> {
    return repositoryGenericFunction(() => this.remoteSource.updateCustomerAddress(address))
  }

  deleteAddress(address: CustomerAddress): Promise<Result<boolean>> {
    return repositoryGenericFunction(() => this.remoteSource.deleteCustomerAddress(address))
  }
}

injector.registerLazySingleton(
  IFavoritesLocationsRepository,
  (get) => new FavoritesLocationsRepositoryImpl(get(IFavoritesLocationsRemoteSource)),
)
