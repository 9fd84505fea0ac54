import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { ISettingsRepository } from '../../data/repositories/settings_repository'
import {
  SettingsStateError,
  SettingsStateInitial,
  SettingsStateLoaded,
  SettingsStateLoading,
  type SettingsState,
} from './settings_state'

/** Which payment methods are switched on for all customers. */
export class SettingsCubit extends Cubit<SettingsState> {
  yappyEnabled = true
  creditEnabled = true

  constructor(private readonly repository: ISettingsRepository) {
    super(new SettingsStateInitial())
  }

  async getPaymentMethodsSettings(): Promise<void> {
    this.emit(new SettingsStateLoading())
    const { failure, value } = await this.repository.getPaymentMethodsSettings()
    if (failure) return this.emit(new SettingsStateError())
    const isEnabled = (type: EnumPaymentType) => value.find(({ name }) => name === type)?.enabled ?? false
    this.yappyEnabled = isEnabled(EnumPaymentType.yappy)
    this.creditEnabled = isEnabled(EnumPaymentType.credit)
    this.emit(new SettingsStateLoaded())
  }
}

injector.registerLazySingleton(SettingsCubit, (get) => new SettingsCubit(get(ISettingsRepository)))
