import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { ServerException } from '@/app/core/error/exceptions'
import { HttpClient } from '@/app/core/http/http_client'
import { fromDynamicToString, listOf } from '@/app/core/model/readers'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'

export abstract class IDeleteUserRemoteSource {
  abstract getReasonsForDeletingUser(): Promise<readonly string[]>
  abstract deleteUser(userId: string, reason: string): Promise<void>
}

export class DeleteUserRemoteSource implements IDeleteUserRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getReasonsForDeletingUser(): Promise<readonly string[]> {
    return serviceGenericFunction(async () => {
      const { data } = await this.httpClient.send({ url: AppEndpoints.getReasosForDeletingUser })
      return listOf(fromDynamicToString)(data)
    }, 'GET_REASOS_FOR_DELETING_USER')
  }

  deleteUser(userId: string, reason: string): Promise<void> {
    return serviceGenericFunction(async () => {
      // Without an id, the address would be that of another operation.
      if (!userId) throw new ServerException()
      const url = `${AppEndpoints.deleteUser}/${encodeURIComponent(userId)}/delete`
      await this.httpClient.send({ method: 'PATCH', url, body: { deleted_reason: reason } })
    }, 'DELETE_USER')
  }
}

injector.registerLazySingleton(IDeleteUserRemoteSource, (get) => new DeleteUserRemoteSource(get(HttpClient)))
