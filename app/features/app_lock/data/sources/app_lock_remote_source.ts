import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { ServerException } from '@/app/core/error/exceptions'
import { HttpClient } from '@/app/core/http/http_client'
import { AppLockModel } from '../models/app_lock_model'

export class AppLockRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  /** A failure is not recorded: while the backend is down, all of these fail. */
  async checkIfAppisDown(): Promise<AppLockModel> {
    try {
      return AppLockModel.fromJson((await this.httpClient.send({ url: AppEndpoints.lockStatus })).data)
    } catch {
      throw new ServerException()
    }
  }
}

injector.registerLazySingleton(AppLockRemoteSource, (get) => new AppLockRemoteSource(get(HttpClient)))
