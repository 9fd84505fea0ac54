/** "0472013523821" becomes "04*******3821". */
export function maskedNumber(accountNumber = ''): string {
  return accountNumber && `${accountNumber.slice(0, 2)}*******${accountNumber.slice(-4)}`
}
