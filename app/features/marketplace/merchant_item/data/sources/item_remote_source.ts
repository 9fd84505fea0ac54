import { injector } from '@/app/core/DI/service_locator'
import { HttpClient } from '@/app/core/http/http_client'
import { field, listOf } from '@/app/core/model/readers'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { UtilApiVersion } from '@/app/utils/calls/util_api_version'
import { AttachmentModel } from '../models/attachment_model'

export abstract class IItemRemoteSource {
  abstract getItemAttachments(itemId: string, merchant: MerchantModel): Promise<readonly AttachmentModel[]>
}

export class ItemRemoteSource implements IItemRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getItemAttachments(itemId: string, merchant: MerchantModel): Promise<readonly AttachmentModel[]> {
    return serviceGenericFunction(async () => {
      const { getItemDetailsUrl } = UtilApiVersion.endpointsOf(merchant.settings)
      const { data } = await this.httpClient.send({ url: `${getItemDetailsUrl}/${encodeURIComponent(itemId)}` })
      return field('attachments', listOf(AttachmentModel))(data)
    }, 'GET_ITEM_ATTACHMENTS')
  }
}

injector.registerLazySingleton(IItemRemoteSource, (get) => new ItemRemoteSource(get(HttpClient)))
