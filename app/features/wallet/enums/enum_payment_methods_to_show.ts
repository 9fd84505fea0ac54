/** Which payment methods a section offers, and why Yappy is not one of them. */
export enum EnumPaymentMethodsToShow {
  credit = 'credit',
  yappy = 'yappy',
  creditGlobalYappyDisabled = 'creditGlobalYappyDisabled',
  creditDebtYappyDisabled = 'creditDebtYappyDisabled',
  creditMerchantScheduleYappyDisabled = 'creditMerchantScheduleYappyDisabled',
  all = 'all',
  none = 'none',
}
