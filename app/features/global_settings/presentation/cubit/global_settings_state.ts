import type { CreditCardValidatorModel } from '@/app/features/wallet/data/models/credit_card_validator_model'

export class GlobalSettingsStateInitial {}
export class GlobalSettingsStateLoading {}
export class GlobalSettingsStateError {}
export class GlobalSettingsStateLoaded {
  constructor(readonly creditCardValidationRules?: CreditCardValidatorModel) {}
}

export type GlobalSettingsState =
  | GlobalSettingsStateInitial
  | GlobalSettingsStateLoading
  | GlobalSettingsStateError
  | GlobalSettingsStateLoaded
