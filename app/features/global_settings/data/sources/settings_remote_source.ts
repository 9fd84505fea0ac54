import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { ErrorCodesModel } from '@/app/core/error/error_codes_model'
import { HttpClient } from '@/app/core/http/http_client'
import { translate } from '@/app/core/localization/translate'
import { anything, listOf, mapOf, readAs, type Readable } from '@/app/core/model/readers'
import { preferences } from '@/app/core/preferences/preferences'
import { PricesmartSettingsModel } from '@/app/features/marketplace/memberships/data/models/pricesmart_settings_model'
import { CreditCardValidatorModel } from '@/app/features/wallet/data/models/credit_card_validator_model'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { wholeNumberOf } from '@/app/utils/text/whole_number_of'
import { AppSettingsModel } from '../models/app_settings_model'
import { Message } from '../models/message'
import { SettingsPaymentMethodsModel } from '../models/settings_payment_methods_model'
import { YappySettingModel } from '../models/yappy_setting_model'

/** The documents in which the backend keeps the app's configuration. */
export abstract class ISettingsRemoteSource {
  abstract getSettings(): Promise<AppSettingsModel>
  abstract getPaymentMethodsYappySettings(): Promise<YappySettingModel>
  abstract getErrorCodesMessages(): Promise<readonly Message[]>
  abstract getPaymentErrorCodes(): Promise<ReadonlyMap<string, unknown>>
  abstract getModalErrorCodesMobile(): Promise<ReadonlyMap<string, ErrorCodesModel>>
  abstract getPricesmartSettings(): Promise<PricesmartSettingsModel>
  abstract getCreditCardValidators(): Promise<CreditCardValidatorModel>
  abstract getPaymentMethodsSettings(): Promise<readonly SettingsPaymentMethodsModel[]>
}

export class SettingsRemoteSource implements ISettingsRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getSettings(): Promise<AppSettingsModel> {
    return this.#read(AppEndpoints.settings, AppSettingsModel, 'GET_SETTINGS')
  }

  /** Also keeps what the payment page and the merchants need of it when they find no network. */
  async getPaymentMethodsYappySettings(): Promise<YappySettingModel> {
    const read = (json: unknown) => {
      const settings = YappySettingModel.fromJson(json)
      const { yappyMerchantCloseTime, yappyBackButton } = settings.timeConfig ?? {}
      void preferences.set({
        yappyMerchantCloseTime: wholeNumberOf(yappyMerchantCloseTime) ?? 10,
        yappyBackButton: yappyBackButton ?? translate('yappy_back_button'),
      })
      return settings
    }
    return this.#read(AppEndpoints.paymentMethodsYappySettings, read, 'GET_YAPPY_SETTINGS')
  }

  getErrorCodesMessages(): Promise<readonly Message[]> {
    return this.#read(AppEndpoints.errorCodesMessagesSettings, listOf(Message), 'GET_ERROR_CODES_MESSAGES')
  }

  getPaymentErrorCodes(): Promise<ReadonlyMap<string, unknown>> {
    return this.#read(AppEndpoints.paymentErrorCodesSettings, mapOf(anything), 'GET_PAYMENT_ERROR_CODES')
  }

  getModalErrorCodesMobile(): Promise<ReadonlyMap<string, ErrorCodesModel>> {
    const read = (json: unknown) => new Map([...mapOf(anything)(json)].flatMap(readDialog))
    return this.#read(AppEndpoints.modalErrorCodesMobile, read, 'GET_MODAL_ERROR_CODES_MESSAGES')
  }

  getPricesmartSettings(): Promise<PricesmartSettingsModel> {
    return this.#read(AppEndpoints.priceSmartSettings, PricesmartSettingsModel, 'GET_PRICESMART_SETTINGS')
  }

  getCreditCardValidators(): Promise<CreditCardValidatorModel> {
    const url = AppEndpoints.creditCardValidationRulesSettings
    return this.#read(url, CreditCardValidatorModel, 'GET_CREDIT_CARD_VALIDATORS')
  }

  getPaymentMethodsSettings(): Promise<readonly SettingsPaymentMethodsModel[]> {
    return this.#read(AppEndpoints.paymentMethodsSettings, listOf(SettingsPaymentMethodsModel), 'GET_BUSINESS_TYPE')
  }

  #read<T>(url: string, read: Readable<T>, tag: string): Promise<T> {
    return serviceGenericFunction(async () => readAs(read, (await this.httpClient.send({ url })).data), tag)
  }
}

/** One damaged dialog costs none of the others. */
function readDialog([code, json]: [string, unknown]): [string, ErrorCodesModel][] {
  try {
    return [[code, ErrorCodesModel.fromJson(json)]]
  } catch {
    return []
  }
}

injector.registerLazySingleton(ISettingsRemoteSource, (get) => new SettingsRemoteSource(get(HttpClient)))
