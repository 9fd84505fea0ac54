/** The brands of cards. Numbers of `bg` are bank accounts, for Yappy. */
export enum EnumCardType {
  master = 'master',
  visa = 'visa',
  bg = 'bg',
  others = 'others',
  invalid = 'invalid',
}

/** The brand that a rule of the settings is for. */
export function getEnumCardTypeFromString(key: string): EnumCardType {
  if (key === 'mastercard') return EnumCardType.master
  return key === 'visa' ? EnumCardType.visa : EnumCardType.invalid
}
