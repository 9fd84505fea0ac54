import { describeOffer } from '../data/menus.ts'
import { distance, isCovered, plain, type Point } from '../data/places.ts'
import { configured, refusals } from '../data/refusals.ts'
import { statusOf } from '../data/shops.ts'
import { BrokenConnection, refuse } from '../routes.ts'
import { toCents, type Bill, type CartLine } from './bill.ts'

/** These say what in the cart can't be had any more: its first item, or what was chosen with it. */
const missingParts: Record<string, (line: CartLine) => object> = {
  '#sin-plato': ({ item_id }) => ({ itemsDisabled: [item_id] }),
  '#sin-grupo': ({ customizations }) => ({ attachmentsDisabled: customizations?.map((one) => one.customization_id) }),
  '#sin-opcion': ({ customizations }) => ({
    optionsNotFound: customizations?.flatMap(({ options }) => options.map(({ option_id }) => ({ _id: option_id }))),
  }),
}

export function refuseByWord(note: string, { cart = [], force_update }: { cart?: CartLine[]; force_update?: boolean }) {
  for (const word of plain(note).match(/#[\w-]+/g) ?? []) {
    if (word === '#repetida' && force_update) continue
    if (word in refusals) refuse(400, refusals[word as keyof typeof refusals])
    if (missingParts[word] && cart[0]) refuse(400, { ...refusals['#agotado'], ...missingParts[word](cart[0]) })
  }
}

/** For an order that has been taken. */
export function loseAnswer(note: string) {
  if (note.includes('#corte')) throw new BrokenConnection()
  if (note.includes('#perdida')) refuse(504, { message: 'Gateway timeout' })
}

/** Refuses what the shop can't sell or bring there now. */
export function checkCart({ shop, lines }: Bill, destination: Point) {
  if (!isCovered(destination)) refuse(400, refusals['#zona'])
  if (distance(shop.point, destination) > 10) refuse(400, refusals['#cobertura'])
  if (statusOf(shop) === 2) refuse(400, refusals['#cerrado'])
  const items = lines.map(({ offer, quantity }) => ({ ...describeOffer(offer), quantity }))
  const itemsDisabled = items.filter(({ enabled, isOpenItem }) => !enabled || !isOpenItem).map(({ _id }) => _id)
  const catalogsOutTime = items.filter((item) => !item.isCatalogInSchedule).map(({ catalog }) => catalog)
  if (itemsDisabled.length || catalogsOutTime.length)
    refuse(400, { ...refusals['#agotado'], itemsDisabled, catalogsOutTime })
  for (const { stock = Infinity, quantity } of items)
    if (quantity > stock) refuse(400, { message: `You can add a maximum of ${stock} units` })
}

/** Refuses an order that costs less than the shop asks for, or something else than the customer has seen. */
export function checkAmounts({ goods, total }: Bill, minimum: number, seenTotal: number) {
  if (goods < toCents(minimum))
    refuse(400, configured('minimum_order_amount_not_reached', `minimum_order_amount: ${minimum.toFixed(2)}`))
  if (toCents(seenTotal) !== total) refuse(400, refusals['#precios'])
}
