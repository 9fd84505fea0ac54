/** The page on which a payment of debts was started. It alone tells how the payment ended. */
export enum EnumListenDebtFrom {
  debtDetail = 'debtDetail',
  orderDetail = 'orderDetail',
}
