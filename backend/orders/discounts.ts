/*
 * Works out what a promotion saves on an order, looking up its rule by the exact promotion name.
 * Rules see the undiscounted lines and the full delivery price, so several promotions add up
 * without affecting one another. For the free pieces, quantities are spread into single prices and
 * sorted from dear to cheap: with 3x2 and prices 500, 400, 300 and 200, the third, 300, is free.
 */
import type { BillLine } from './bill.ts'

interface Savings {
  for: 'items' | 'delivery'
  /** In cents. */
  amount: number
}

const onItems = (amount: number): Savings => ({ for: 'items', amount: Math.round(amount) })

/** What each promotion of the shops takes off an order. */
const rules: Record<string, (lines: BillLine[], delivery: number) => Savings> = {
  '2x1 en hamburguesas': (lines) => onItems(freeOnes(lines, 'Hamburguesas', 2)),
  'Martes de 3x2 en tacos': (lines) => onItems(freeOnes(lines, 'Tacos y más', 3)),
  '3x2 en postres': (lines) => onItems(freeOnes(lines, 'Postres', 3)),
  'Café a mitad de precio': (lines) => onItems(0.5 * costOf(lines, ({ section }) => section === 'Café')),
  '20% en combos familiares': (lines) =>
    onItems(0.2 * costOf(lines, ({ subsection }) => subsection === 'Para compartir')),
  '15% en protector solar': (lines) => onItems(0.15 * costOf(lines, ({ name }) => /protector solar/i.test(name))),
  '10% en tu primera orden': (lines) => onItems(0.1 * costOf(lines, () => true)),
  'Envío gratis desde $25': (lines, delivery) => ({
    for: 'delivery',
    amount: costOf(lines, () => true) >= 2500 ? delivery : 0,
  }),
}

/**
 * A name without a rule saves zero instead of failing, and createBill then drops it from the bill.
 */
export const savingsOf = (promotion: string, lines: BillLine[], delivery: number): Savings =>
  rules[promotion]?.(lines, delivery) ?? onItems(0)

/**
 * The price of a line includes its chosen options, so percentages lower those too.
 */
const costOf = (lines: BillLine[], belongs: (product: BillLine['offer']['product']) => boolean) =>
  lines
    .filter(({ offer }) => belongs(offer.product))
    .reduce((total, { price, quantity }) => total + price * quantity, 0)

/** Of every so many pieces the cheapest costs nothing. */
const freeOnes = (lines: BillLine[], section: string, every: number) =>
  lines
    .filter(({ offer }) => offer.product.section === section)
    .flatMap(({ price, quantity }) => Array.from({ length: quantity }, () => price))
    .toSorted((a, b) => b - a)
    .filter((_, index) => index % every === every - 1)
    .reduce((total, price) => total + price, 0)
