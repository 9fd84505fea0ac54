/** An amount as customers read it, such as "$ 7.95". It never breaks over two lines. */
export function money(amount: number): string {
  return `${amount <= -0.005 ? '-' : ''}$\u00a0${Math.abs(amount).toFixed(2)}`
}
