import { injector } from '@/app/core/DI/service_locator'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { AttachmentModel } from '../models/attachment_model'
import { IItemRemoteSource } from '../sources/item_remote_source'

export abstract class IItemDetailsRepository {
  abstract getItemAttachments(itemId: string, merchant: MerchantModel): Promise<Result<readonly AttachmentModel[]>>
}

export class ItemDetailsRepositoryImpl implements IItemDetailsRepository {
  constructor(private readonly remoteSource: IItemRemoteSource) {}

  getItemAttachments(itemId: string, merchant: MerchantModel): Promise<Result<readonly AttachmentModel[]>> {
    return repositoryGenericFunction(() => this.remoteSource.getItemAttachments(itemId, merchant))
  }
}

injector.registerLazySingleton(IItemDetailsRepository, (get) => new ItemDetailsRepositoryImpl(get(IItemRemoteSource)))
