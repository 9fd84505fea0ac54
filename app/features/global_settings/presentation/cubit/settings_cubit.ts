import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { ISettingsRepository } from '../../data/repositories/settings_repository'

interface SettingsState {
  readonly yappyEnabled: boolean
  readonly creditEnabled: boolean
}

/** Which payment methods are switched on for all customers. Without an answer, what was known holds. */
export class SettingsCubit extends Cubit<SettingsState> {
  constructor(private readonly repository: ISettingsRepository) {
    super({ yappyEnabled: true, creditEnabled: true })
  }

  async getPaymentMethodsSettings(): Promise<void> {
    const { value } = await this.repository.getPaymentMethodsSettings()
    if (!value) return
    const isEnabled = (type: EnumPaymentType) => value.find(({ name }) => name === type)?.enabled ?? false
    this.emit({ yappyEnabled: isEnabled(EnumPaymentType.yappy), creditEnabled: isEnabled(EnumPaymentType.credit) })
  }
}

injector.registerLazySingleton(SettingsCubit, (get) => new SettingsCubit(get(ISettingsRepository)))
