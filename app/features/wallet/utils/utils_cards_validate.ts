import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { EnumCardType, getEnumCardTypeFromString } from '../enums/enum_card_type'

type RuleKind = 'creditCardValidators' | 'creditCardIconValidators'
type Rules = readonly (readonly [brand: string, pattern: string])[]

/** They hold while the backend has configured none. */
const builtIn: Record<RuleKind, Rules> = {
  creditCardValidators: [
    [
      'mastercard',
      '^(5[1-5][0-9]{14}|2(22[1-9][0-9]{12}|2[3-9][0-9]{13}|[3-6][0-9]{14}|7[0-1][0-9]{13}|720[0-9]{12}))$',
    ],
    ['visa', '^4[0-9]{12}(?:[0-9]{3})?$'],
  ],
  creditCardIconValidators: [
    [
      'mastercard',
      '^(5[1-5][0-9]*|222[1-9][0-9]*|22[3-9][0-9][0-9]*|2720[0-9]*|2[3-6][0-9][0-9][0-9]*|27[0-1][0-9][0-9]*)$',
    ],
    ['visa', '^4'],
  ],
}

/** Each tells what is wrong with a field of a payment method, or nothing. */
export const UtilsCardsValidate = {
  getCleanedNumber: (text: string): string => text.replaceAll(/[^0-9]/g, ''),

  /** The last rule that fits decides. */
  getCardTypeFrmNumber: (digits: string): EnumCardType => {
    const fitting = brandsOf(digits, 'creditCardIconValidators').at(-1)
    return fitting ? getEnumCardTypeFromString(fitting) : EnumCardType.invalid
  },

  validateCardNum(digits: string): string | undefined {
    return brandsOf(digits, 'creditCardValidators').length > 0 ? undefined : translate('valid_card')
  },

  isBankAccountOfYappy: (digits: string): boolean => /^0[34]/.test(digits),

  validateCardNumBG(digits: string): string | undefined {
    if (!digits) return translate('valid_card')
    if (!UtilsCardsValidate.isBankAccountOfYappy(digits)) return translate('correct_number_bg')
    return digits.length < 10 || digits.length > 20 ? translate('valid_card_length') : undefined
  },

  validateCardName: (name: string): string | undefined =>
    /^[a-zA-ZÀ-ÿ\w ]+$/.test(name.trim()) ? undefined : translate('valid_name'),

  validateCVV(code: string): string | undefined {
    if (!code) return translate('add_cvv')
    return code.length === 3 || code.length === 4 ? undefined : translate('invalid_cvv')
  },

  /** A card that is new has to last beyond this month. */
  validateDate(expiry: string): string | undefined {
    if (!expiry) return translate('add_date')
    const [month = 0, year] = expiry.split('/').map(Number)
    if (!(month >= 1 && month <= 12)) return translate('month_not_valid')
    if (year === undefined || Number.isNaN(year)) return translate('year_not_valid')
    const itsMonth = new Date(2000 + year, month - 1)
    return itsMonth > new Date() ? undefined : translate('expire_card')
  },
}

/** The brands of the rules that the digits match. */
function brandsOf(digits: string, kind: RuleKind): readonly string[] {
  const configured = [...(injector.get(GlobalSettingsCubit).state.creditCardValidationRules?.[kind] ?? [])].filter(
    isRule,
  )
  const rules = configured.length > 0 ? configured : builtIn[kind]
  return rules.filter(([, pattern]) => new RegExp(pattern).test(digits)).map(([brand]) => brand)
}

function isRule([, pattern]: readonly [string, string]): boolean {
  try {
    return Boolean(new RegExp(pattern))
  } catch {
    return false
  }
}
