/*
 * Checks bills against amounts worked out by hand, then checks for every shop that the lines of a
 * fare add up to its total. Amounts are compared in cents, since sums of dollars can be off by a
 * tiny fraction.
 */
import { expect, test } from 'vitest'
import { offersOf, parentId } from '../data/menus.ts'
import { shops } from '../data/shops.ts'
import { createBill, sum, toCents, type CartLine } from './bill.ts'
import { describeFare } from './fare.ts'

/**
 * Odd quantities order by the offer's own id and even ones by parentId, so both forms of id are
 * tested.
 */
function priced(brand: string, goods: Record<string, number>, isFirstOrder = false) {
  const shop = shops.find((candidate) => candidate.brand.key === brand)!
  const lines = Object.entries(goods).map(([name, quantity]): CartLine => {
    const offer = offersOf(shop).find(({ product }) => product.name === name)!
    return { item_id: quantity % 2 ? offer._id : parentId(offer), quantity }
  })
  return createBill(shop, lines, shop.point, isFirstOrder)
}

// Three tacos at 725 make 2175 with one of them free. The sunscreen saves 15% of 1150, which is
// 172.5 and rounds to 173.
test.each<[brand: string, goods: Record<string, number>, goodsCents: number, savedCents: number]>([
  ['burger-del-barrio', { 'Hamburguesa clásica': 1, 'Papas fritas': 2 }, 1285, 0],
  ['burger-del-barrio', { 'Hamburguesa clásica': 2, 'Hamburguesa con tocino': 1 }, 2215, 695], // the second is free
  ['taqueria-la-guera', { 'Tacos al pastor': 3 }, 2175, 725],
  ['cafe-altura', { 'Café con leche': 1 }, 180, 90], // on sale already
  ['farmacia-vida', { 'Protector solar FPS 50': 1 }, 1150, 173],
])('%s bills %o', (brand, goods, goodsCents, savedCents) => {
  const bill = priced(brand, goods)
  expect([bill.goods, bill.saved]).toEqual([goodsCents, savedCents])
})

test('the lines of every fare make its total, to the cent', () => {
  for (const shop of shops) {
    const cart = offersOf(shop)
      .slice(0, 9)
      .map(({ _id }, index) => ({ item_id: _id, quantity: 1 + (index % 4) }))
    const fare = describeFare(createBill(shop, cart, { lat: 8.9772, lng: -79.5242 }, true))
    const shown = fare.charges.filter(({ can_access }) => can_access !== 'merchant')
    // The total is the last line, so reversing puts it first and leaves the parts.
    const [total, ...parts] = shown.toReversed().map((line) => toCents(line.total))
    expect(sum(parts), shop.name).toBe(total)
    expect(toCents(fare.total)).toBe(total)
    expect(
      sum([fare.subtotal, fare.delivery_charges, fare.packing_charges, fare.services_charges, fare.taxes].map(toCents)),
    ).toBe(total)
  }
})
