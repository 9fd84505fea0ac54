import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { ErrorCodesModel } from '@/app/core/error/error_codes_model'
import type { PricesmartSettingsModel } from '@/app/features/marketplace/memberships/data/models/pricesmart_settings_model'
import type { CreditCardValidatorModel } from '@/app/features/wallet/data/models/credit_card_validator_model'
import type { AppSettingsModel } from '../../data/models/app_settings_model'
import type { Message } from '../../data/models/message'
import type { YappySettingModel } from '../../data/models/yappy_setting_model'
import { ISettingsRepository } from '../../data/repositories/settings_repository'
import {
  GlobalSettingsStateError,
  GlobalSettingsStateInitial,
  GlobalSettingsStateLoaded,
  GlobalSettingsStateLoading,
  type GlobalSettingsState,
} from './global_settings_state'

/** The remote configuration: the last good copy of each document, empty until it has loaded. */
export class GlobalSettingsCubit extends Cubit<GlobalSettingsState> {
  yappySettings: YappySettingModel | undefined
  errorCodesMessages: readonly Message[] = []
  /** For each payment provider, the names of its refusals and the response codes that mean them. */
  paymentErrorCodes: ReadonlyMap<string, unknown> = new Map()
  creditCardValidationRules: CreditCardValidatorModel | undefined
  /** The dialogs that explain error codes of the backend. */
  modalErrorCodes: ReadonlyMap<string, ErrorCodesModel> = new Map()
  pricesmartSettings: PricesmartSettingsModel | undefined
  appSettings: AppSettingsModel | undefined

  constructor(private readonly repository: ISettingsRepository) {
    super(new GlobalSettingsStateInitial())
  }

  /** Loads everything, not only what Yappy needs. */
  async getPaymentMethodsYappySettings(): Promise<void> {
    this.emit(new GlobalSettingsStateLoading())
    const [yappy, messages, paymentCodes, dialogs, pricesmart, app, cardRules] = await Promise.all([
      this.repository.getPaymentMethodsYappySettings(),
      this.repository.getErrorCodesMessages(),
      this.repository.getPaymentErrorCodes(),
      this.repository.getModalErrorCodesMobile(),
      this.repository.getPricesmartSettings(),
      this.repository.getSettings(),
      this.repository.getCreditCardValidators(),
    ])
    this.pricesmartSettings = pricesmart.value ?? this.pricesmartSettings
    this.appSettings = app.value ?? this.appSettings
    this.creditCardValidationRules = cardRules.value ?? this.creditCardValidationRules

    // The first three are needed; what comes after one that failed keeps its former copy.
    if (yappy.failure) return this.emit(new GlobalSettingsStateError())
    this.yappySettings = yappy.value
    if (messages.failure) return this.emit(new GlobalSettingsStateError())
    this.errorCodesMessages = messages.value
    if (paymentCodes.failure) return this.emit(new GlobalSettingsStateError())
    this.paymentErrorCodes = paymentCodes.value
    this.modalErrorCodes = dialogs.value ?? this.modalErrorCodes
    this.emit(new GlobalSettingsStateLoaded(this.creditCardValidationRules))
  }
}

injector.registerLazySingleton(GlobalSettingsCubit, (get) => new GlobalSettingsCubit(get(ISettingsRepository)))
