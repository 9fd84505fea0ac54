/*
 * Turns a cart into a bill in whole cents. Each cart line is matched with an offer of the shop and
 * priced with its options; those priced lines then feed the goods total, the piece count and the
 * discounts. Tax comes last, because it is taken on the amounts left after the savings. The bill
 * keeps full and reduced amounts side by side, so that later code can show both without pricing
 * again.
 */
import { describeOffer, offersOf, optionsOf, parentId, type Offer } from '../data/menus.ts'
import type { Point } from '../data/places.ts'
import { validDiscountsOf, type Shop } from '../data/shops.ts'
import { findWay } from '../data/way_finder.ts'
import { refuse } from '../routes.ts'
import { savingsOf } from './discounts.ts'

/** A line of a cart as the app sends it. */
export interface CartLine {
  /** The item in this shop, or for the older generation what it is called in all shops of the brand. */
  item_id: string
  quantity: number
  customizations?: { customization_id: string; options: { option_id: string }[] }[]
  notes?: string
}

export interface BillLine {
  offer: Offer
  quantity: number
  notes: string
  choices: { title: string; options: { name: string; price: number }[] }[]
  /** Of one piece with all that was chosen. */
  price: number
}

/** What an order costs and why. All amounts are whole cents. */
export type Bill = ReturnType<typeof createBill>

/**
 * Rounding matters because 4.35 * 100 gives 434.99999999999994 in floating point; it becomes 435.
 */
export const toCents = (dollars: number) => Math.round(dollars * 100)
export const toDollars = (cents: number) => cents / 100

const vat = 0.07

export function createBill(shop: Shop, cart: CartLine[], destination: Point, isFirstOrder = false) {
  const lines = cart.map((line) => readLine(shop, line))
  const goods = sum(lines.map(({ price, quantity }) => price * quantity))
  const pieces = sum(lines.map(({ quantity }) => quantity))
  const way = deliveryOf(shop, destination)
  const fullDelivery = way.base + way.distance
  const savings = validDiscountsOf(shop)
    .filter(({ name }) => isFirstOrder || !name.includes('primera orden'))
    .map((discount) => ({ discount, ...savingsOf(discount.name, lines, fullDelivery) }))
    .filter(({ amount }) => amount > 0)
  // Goods and delivery savings stay apart because each lowers a different amount and tax base.
  const savedOn = (target: 'items' | 'delivery') =>
    sum(savings.filter((saving) => saving.for === target).map(({ amount }) => amount))

  const subtotal = goods - savedOn('items')
  const delivery = fullDelivery - savedOn('delivery')
  // Ten cents a piece up to 60: four pieces cost 40, six or sixty cost 60.
  const packing = Math.min(60, 10 * pieces)
  const service = 45
  // Food to cook at home and medicines are free of it.
  const goodsTax = shop.brand.kind === 'super' ? 0 : Math.round(subtotal * vat)
  const deliveryTax = Math.round(delivery * vat)
  return {
    shop,
    lines,
    goods,
    subtotal,
    way,
    fullDelivery,
    delivery,
    packing,
    service,
    goodsTax,
    deliveryTax,
    savings,
    saved: savedOn('items') + savedOn('delivery'),
    total: subtotal + delivery + packing + service + goodsTax + deliveryTax,
  }
}

function readLine(shop: Shop, { item_id, quantity, customizations = [], notes = '' }: CartLine): BillLine {
  // The id may be the offer's own or its parent's, which serves both generations of carts; the
  // first match wins.
  const offer =
    offersOf(shop).find((candidate) => candidate._id === item_id || parentId(candidate) === item_id) ??
    refuse(400, { message: 'cart item not found' })
  const groups = optionsOf(offer)
  const choices = customizations.map(({ customization_id, options }) => {
    const group = groups.find(({ _id }) => _id === customization_id) ?? refuse(400, { message: 'cart item not found' })
    // Names and prices come from the menu, the cart gives only ids. An option sent twice counts
    // once.
    return {
      title: group.title,
      options: group.items.filter(({ _id }) => options.some((one) => one.option_id === _id)),
    }
  })
  // Without a sale price the normal one holds. A price of 5.50 with options of 0.75 and 0.50 gives
  // 550 + 125 = 675.
  const { price, sale_price = price } = describeOffer(offer)
  const extras = choices.flatMap(({ options }) => options.map((option) => toCents(option.price)))
  return { offer, quantity, notes, choices, price: toCents(sale_price) + sum(extras) }
}

function deliveryOf({ point }: Shop, destination: Point) {
  const kilometres = findWay(point, destination).metres / 1000
  // The distance part moves in steps of five cents: 2.3 km gives 16.1, rounded to 16, so 80 cents
  // on top of 150.
  return { base: 150, distance: 5 * Math.round(kilometres * 7) }
}

export const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)
