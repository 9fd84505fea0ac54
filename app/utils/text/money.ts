/** An amount as customers read it, such as "$ 7.95". It never breaks over two lines. */
export function money(amount: number): string {
  return `${amount <= -0.005 ? '-' : ''}$\u00a0${Math.abs(amount).toFixed(2)}`
}

/** The same without the gap, for rows of payments and the ends of lines: "$7.95". */
export function shortMoney(amount: number): string {
  return `$${amount.toFixed(2)}`
}

/** The whole cents that customers read. Amounts are added and compared in these: 3 × 2.80 + 1.60 is 10.00. */
export function centsOf(amount: number): number {
  return Math.round(Number(amount.toFixed(2)) * 100)
}

export function sumOf(amounts: readonly number[]): number {
  return amounts.reduce((cents, amount) => cents + centsOf(amount), 0) / 100
}
