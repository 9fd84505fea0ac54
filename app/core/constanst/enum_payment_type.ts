export enum EnumPaymentType {
  clave = 'clave',
  credit = 'credit',
  yappy = 'yappy',
}

export function getEnumPaymentTypeFromJson(json: unknown): EnumPaymentType {
  if (json === 'CLAVE') return EnumPaymentType.clave
  return json === 'YAPPY' ? EnumPaymentType.yappy : EnumPaymentType.credit
}
