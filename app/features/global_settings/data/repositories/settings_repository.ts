import { injector } from '@/app/core/DI/service_locator'
import type { ErrorCodesModel } from '@/app/core/error/error_codes_model'
import type { PricesmartSettingsModel } from '@/app/features/marketplace/memberships/data/models/pricesmart_settings_model'
import type { CreditCardValidatorModel } from '@/app/features/wallet/data/models/credit_card_validator_model'
import { repositoryGenericFunction, type Result } from '@/app/utils/calls/repository_generic_function'
import type { AppSettingsModel } from '../models/app_settings_model'
import type { Message } from '../models/message'
import type { SettingsPaymentMethodsModel } from '../models/settings_payment_methods_model'
import type { YappySettingModel } from '../models/yappy_setting_model'
import { ISettingsRemoteSource } from '../sources/settings_remote_source'

export abstract class ISettingsRepository {
  abstract getSettings(): Promise<Result<AppSettingsModel>>
  abstract getPaymentMethodsYappySettings(): Promise<Result<YappySettingModel>>
  abstract getErrorCodesMessages(): Promise<Result<readonly Message[]>>
  abstract getPaymentErrorCodes(): Promise<Result<ReadonlyMap<string, unknown>>>
  abstract getModalErrorCodesMobile(): Promise<Result<ReadonlyMap<string, ErrorCodesModel>>>
  abstract getPricesmartSettings(): Promise<Result<PricesmartSettingsModel>>
  abstract getCreditCardValidators(): Promise<Result<CreditCardValidatorModel>>
  abstract getPaymentMethodsSettings(): Promise<Result<readonly SettingsPaymentMethodsModel[]>>
}

export class SettingsRepositoryImpl implements ISettingsRepository {
  constructor(private readonly remoteSource: ISettingsRemoteSource) {}

  getSettings(): Promise<Result<AppSettingsModel>> {
    return repositoryGenericFunction(() => this.remoteSource.getSettings())
  }
  getPaymentMethodsYappySettings(): Promise<Result<YappySettingModel>> {
    return repositoryGenericFunction(() => this.remoteSource.getPaymentMethodsYappySettings())
  }
  getErrorCodesMessages(): Promise<Result<readonly Message[]>> {
    return repositoryGenericFunction(() => this.remoteSource.getErrorCodesMessages())
  }
  getPaymentErrorCodes(): Promise<Result<ReadonlyMap<string, unknown>>> {
    return repositoryGenericFunction(() => this.remoteSource.getPaymentErrorCodes())
  }
  getModalErrorCodesMobile(): Promise<Result<ReadonlyMap<string, ErrorCodesModel>>> {
    return repositoryGenericFunction(() => this.remoteSource.getModalErrorCodesMobile())
  }
  getPricesmartSettings(): Promise<Result<PricesmartSettingsModel>> {
    return repositoryGenericFunction(() => this.remoteSource.getPricesmartSettings())
  }
  getCreditCardValidators(): Promise<Result<CreditCardValidatorModel>> {
    return repositoryGenericFunction(() => this.remoteSource.getCreditCardValidators())
  }
  getPaymentMethodsSettings(): Promise<Result<readonly SettingsPaymentMethodsModel[]>> {
    return repositoryGenericFunction(() => this.remoteSource.getPaymentMethodsSettings())
  }
}

injector.registerLazySingleton(ISettingsRepository, (get) => new SettingsRepositoryImpl(get(ISettingsRemoteSource)))
