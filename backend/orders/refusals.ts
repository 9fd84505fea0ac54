import { describeOffer } from '../data/menus.ts'
import { distance, isCovered, plain, type Point } from '../data/places.ts'
import { statusOf } from '../data/shops.ts'
import { refuse } from '../routes.ts'
import { toCents, type Bill, type CartLine } from './bill.ts'

/**
 * An order is refused when it can't be had. These words in the note to the shop, or in the instructions of an errand's
 * first stop, bring a refusal without its reason: "Sin cebolla #cerrado". With "#perdida" the order is taken, but its answer gets lost.
 * With "#yappy-falla" Yappy's page fails, with "#yappy-no-abre" it can't be loaded.
 */
export const refusals = {
  '#zona': { message: 'The selected location is not covered' },
  '#lejos': { message: 'Sorry, we are not available in your location' },
  '#cobertura': { message: 'The merchant does not deliver at the selected location' },
  '#cerrado': { message: 'The merchant is closed', errorCodes: ['err-mc-01'] },
  '#pausa': { message: 'The merchant has paused its orders', errorCodes: ['err-mc-02'] },
  '#cantidad': { message: 'You can add a maximum of 2 units' },
  '#agotado': { message: 'Some items in your cart are out of stock. Please try again.' },
  '#retirado': { message: 'A validation error ocurred', errorCodes: ['the item does not exist'] },
  '#linea': { message: 'cart item not found' },
  '#deuda': { message: 'The customer has a debt', errorCodes: ['customerHasDebtInZuvi', 'user_debt: 12.5'] },
  '#bloqueado': { message: 'error creating order', errorCodes: ['400 - no customer found'] },
  '#abuso': { message: 'Services have been denied because of violation of terms and conditions' },
  '#yappy': { message: 'Yappy is disabled', errorCodes: ['err-yappy-disabled'] },
  '#sin-yappy': { message: 'The merchant does not take Yappy', errorCodes: ['err-pmu-01'] },
  '#tarjeta': { message: 'Cards are disabled', errorCodes: ['err-credit-disabled'] },
  '#cierre': { message: 'The merchant closes soon', errorCodes: ['merchant_close_10_minutes_zuvi'] },
  // What companies allow their people.
  '#sin-empresa': { message: 'You are not linked with any corporate' },
  '#sin-saldo': { message: 'Please contact your corporate administrator to continue transaction' },
  '#sin-compras': { message: 'Please contact your corporate administrator to use market place' },
  '#sin-envios': { message: 'Please contact your corporate administrator to use couriers' },
  // What banks say to cards, first to those of the older generation.
  '#fondos': { message: 'error creating order', errorCodes: ['You have insufficient card balance'] },
  '#banco-fondos': refusedByBank({ provider: 'banco_uno', code: '51' }),
  '#banco-vencida': refusedByBank({ provider: 'banco_uno', code: '54' }),
  '#banco-no': refusedByBank({ provider: 'pasarela', code: 'DECLINED' }),
  // Dialogs that the service has configured.
  '#minimo': configured('minimum_order_amount_not_reached', 'minimum_order_amount: 8.00'),
  '#precios': configured('prices_changed'),
  '#repetida': configured('orderDuplicated', 'orderId: 48213'),
  '#saldo': configured('customer_owes', 'user_debt: 12.50'),
  '#cerro': configured('merchant_temporarily_closed'),
  '#banco': configured('payment_not_confirmed'),
  '#adios': configured('shop_left'),
  '#lluvia': configured('rain'),
}

function configured(...errorCodes: [code: string, detail?: string]) {
  return { message: 'The order was refused', errorCodes }
}

export function refusedByBank({ provider, code }: { provider: string; code: string }) {
  return {
    message: 'error creating order',
    paymentProviderResponses: [{ provider, response: { response_code: code } }],
  }
}

/** These say what in the cart can't be had any more: its first item, or what was chosen with it. */
const missingParts: Record<string, (line: CartLine) => object> = {
  '#sin-plato': ({ item_id }) => ({ itemsDisabled: [item_id] }),
  '#sin-grupo': ({ customizations }) => ({ attachmentsDisabled: customizations?.map((one) => one.customization_id) }),
  '#sin-opcion': ({ customizations }) => ({
    optionsNotFound: customizations?.flatMap(({ options }) => options.map(({ option_id }) => ({ _id: option_id }))),
  }),
}

export function refuseByWord(note: string, cart: CartLine[] = []) {
  for (const word of plain(note).match(/#[\w-]+/g) ?? []) {
    if (word in refusals) refuse(400, refusals[word as keyof typeof refusals])
    if (missingParts[word] && cart[0]) refuse(400, { ...refusals['#agotado'], ...missingParts[word](cart[0]) })
  }
}

/** For an order that has been taken. */
export function loseAnswer(note: string) {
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
