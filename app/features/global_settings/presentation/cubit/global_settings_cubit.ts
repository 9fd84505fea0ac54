import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { ErrorCodesModel } from '@/app/core/error/error_codes_model'
import type { PricesmartSettingsModel } from '@/app/features/marketplace/memberships/data/models/pricesmart_settings_model'
import type { CreditCardValidatorModel } from '@/app/features/wallet/data/models/credit_card_validator_model'
import type { AppSettingsModel } from '../../data/models/app_settings_model'
import type { Message } from '../../data/models/message'
import type { YappySettingModel } from '../../data/models/yappy_setting_model'
import { ISettingsRepository } from '../../data/repositories/settings_repository'

/** The last good copy of each document, empty until it has loaded. */
interface GlobalSettingsState {
  readonly yappySettings?: YappySettingModel
  readonly errorCodesMessages: readonly Message[]
  /** For each payment provider, the names of its refusals and the response codes that mean them. */
  readonly paymentErrorCodes: ReadonlyMap<string, unknown>
  readonly creditCardValidationRules?: CreditCardValidatorModel
  /** The dialogs that explain error codes of the backend. */
  readonly modalErrorCodes: ReadonlyMap<string, ErrorCodesModel>
  readonly pricesmartSettings?: PricesmartSettingsModel
  readonly appSettings?: AppSettingsModel
}

/** The remote configuration. */
export class GlobalSettingsCubit extends Cubit<GlobalSettingsState> {
  constructor(private readonly repository: ISettingsRepository) {
    super({ errorCodesMessages: [], paymentErrorCodes: new Map(), modalErrorCodes: new Map() })
  }

  /** Loads everything, not only what Yappy needs. */
  async getPaymentMethodsYappySettings(): Promise<void> {
    const [yappy, messages, paymentCodes, dialogs, pricesmart, app, cardRules] = await Promise.all([
      this.repository.getPaymentMethodsYappySettings(),
      this.repository.getErrorCodesMessages(),
      this.repository.getPaymentErrorCodes(),
      this.repository.getModalErrorCodesMobile(),
      this.repository.getPricesmartSettings(),
      this.repository.getSettings(),
      this.repository.getCreditCardValidators(),
    ])
    const { state } = this
    // Of the first four, what comes after one that failed keeps its former copy, too.
    const newMessages = yappy.value && messages.value
    const newPaymentCodes = newMessages && paymentCodes.value
    const newDialogs = newPaymentCodes && dialogs.value
    this.emit({
      yappySettings: yappy.value ?? state.yappySettings,
      errorCodesMessages: newMessages ?? state.errorCodesMessages,
      paymentErrorCodes: newPaymentCodes ?? state.paymentErrorCodes,
      modalErrorCodes: newDialogs ?? state.modalErrorCodes,
      pricesmartSettings: pricesmart.value ?? state.pricesmartSettings,
      appSettings: app.value ?? state.appSettings,
      creditCardValidationRules: cardRules.value ?? state.creditCardValidationRules,
    })
  }
}

injector.registerLazySingleton(GlobalSettingsCubit, (get) => new GlobalSettingsCubit(get(ISettingsRepository)))
