/** The kinds of orders. The values are the backend's names. */
export enum EnumOrderType {
  dhl = 'dhl',
  merchant = 'merchant',
  courier = 'courier',
  preOrder = 'pre-order',
}
