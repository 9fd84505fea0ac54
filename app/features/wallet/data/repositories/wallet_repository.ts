import { injector } from '@/app/core/DI/service_locator'
import { SharedPreferencesFailure } from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { CardRequestModel } from '../models/card_request_model'
import type { CardResponseModel } from '../models/card_response_model'
import type { CardYappiRequestModel } from '../models/card_yappi_request_model'
import type { CashResponse } from '../models/cash_response'
import { IWalletRemoteSource } from '../sources/wallet_remote_source'

export abstract class IWalletRepository {
  abstract getCashZUVI(): Promise<Result<CashResponse>>
  abstract getAllCustomerVault(): Promise<Result<readonly CardResponseModel[]>>
  abstract createCustomerVault(card: CardRequestModel): Promise<Result<CardResponseModel>>
  abstract updateCustomerVault(card: CardRequestModel, cardId: string, defaultCard: boolean): Promise<Result<void>>
  abstract deleteVault(card: CardResponseModel): Promise<Result<void>>
  abstract createCustomerVaultYappy(account: CardYappiRequestModel): Promise<Result<void>>
  abstract updateCustomerVaultYappy(account: CardYappiRequestModel, clientId: string): Promise<Result<void>>
}

export class WalletRepository implements IWalletRepository {
  constructor(private readonly remoteSource: IWalletRemoteSource) {}

  getCashZUVI(): Promise<Result<CashResponse>> {
    return repositoryGenericFunction(() => this.remoteSource.getCashZUVI())
  }
  getAllCustomerVault(): Promise<Result<readonly CardResponseModel[]>> {
    return repositoryGenericFunction(() => this.remoteSource.getAllCustomerVault())
  }
  createCustomerVault(card: CardRequestModel): Promise<Result<CardResponseModel>> {
    return repositoryGenericFunction(() => this.remoteSource.createCustomerVault(card))
  }
  updateCustomerVault(card: CardRequestModel, cardId: string, defaultCard: boolean): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.remoteSource.updateCustomerVault(card, cardId, defaultCard))
  }
  async deleteVault(card: CardResponseModel): Promise<Result<void>> {
    if (preferences.isGuest) return { failure: new SharedPreferencesFailure() }
    return repositoryGenericFunction(() => this.remoteSource.deleteVault(card))
  }
  createCustomerVaultYappy(account: CardYappiRequestModel): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.remoteSource.createCustomerVaultYappy(account))
  }
  updateCustomerVaultYappy(account: CardYappiRequestModel, clientId: string): Promise<Result<void>> {
    return repositoryGenericFunction(() => this.remoteSource.updateCustomerVaultYappy(account, clientId))
  }
}

injector.registerLazySingleton(IWalletRepository, (get) => new WalletRepository(get(IWalletRemoteSource)))
