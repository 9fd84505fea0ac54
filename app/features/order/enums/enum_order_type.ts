import { text } from '@/app/core/model/readers'

/** The kinds of orders. The values are the backend's names. */
export enum EnumOrderType {
  dhl = 'dhl',
  merchant = 'merchant',
  courier = 'courier',
  preOrder = 'pre-order',
}

export function getEnumOrderTypeFromString(json: unknown): EnumOrderType {
  const type = text(json)
  if (type === 'merchant') return EnumOrderType.merchant
  return type === 'yappy' || type === 'pre-order' ? EnumOrderType.preOrder : EnumOrderType.courier
}
