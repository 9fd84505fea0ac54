import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { ErrorCodesModel } from '@/app/core/error/error_codes_model'
import type { PricesmartSettingsModel } from '@/app/features/marketplace/memberships/data/models/pricesmart_settings_model'
import type { CreditCardValidatorModel } from '@/app/features/wallet/data/models/credit_card_validator_model'
import { askUntilThere } from '@/app/utils/calls/ask_until_there'
import type { Result } from '@/app/utils/calls/repository_generic_function'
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

type Document = keyof GlobalSettingsState

const requests: { [Name in Document]-?: (from: ISettingsRepository) => Promise<Result<GlobalSettingsState[Name]>> } = {
  yappySettings: (from) => from.getPaymentMethodsYappySettings(),
  errorCodesMessages: (from) => from.getErrorCodesMessages(),
  paymentErrorCodes: (from) => from.getPaymentErrorCodes(),
  modalErrorCodes: (from) => from.getModalErrorCodesMobile(),
  pricesmartSettings: (from) => from.getPricesmartSettings(),
  appSettings: (from) => from.getSettings(),
  creditCardValidationRules: (from) => from.getCreditCardValidators(),
}
const documents = Object.keys(requests) as Document[]

/** The remote configuration. */
export class GlobalSettingsCubit extends Cubit<GlobalSettingsState> {
  #missing: readonly Document[] = documents

  constructor(private readonly repository: ISettingsRepository) {
    super({ errorCodesMessages: [], paymentErrorCodes: new Map(), modalErrorCodes: new Map() })
  }

  /** Loads everything, not only what Yappy needs. */
  async getPaymentMethodsYappySettings(): Promise<void> {
    await this.#load(documents)
    void this.#askAgain()
  }

  readonly #askAgain = askUntilThere(
    () => this.#missing.length === 0,
    () => this.#load(this.#missing),
  )

  async #load(names: readonly Document[]): Promise<void> {
    const load = async (name: Document) => [name, (await requests[name](this.repository)).value] as const
    const loaded = (await Promise.all(names.map(load))).filter(([, value]) => value)
    const copies = Object.fromEntries(loaded) as Partial<GlobalSettingsState>
    this.#missing = this.#missing.filter((name) => !copies[name])
    this.emit({ ...this.state, ...copies })
  }
}

injector.registerLazySingleton(GlobalSettingsCubit, (get) => new GlobalSettingsCubit(get(ISettingsRepository)))
