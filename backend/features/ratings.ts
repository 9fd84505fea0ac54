/*
 * Takes a customer's rating of a delivered order, adds the courier's tip to the bill and gives the
 * ratings back. Both handlers first look for the order through findDelivered. New ratings are kept
 * per world under the order's number, while orders last updated three or more days ago get a
 * rating computed from that number. Either kind counts as rated, so a second rating is refused
 * before the order is touched.
 */
import { toCents, toDollars } from '../orders/bill.ts'
import type { Order } from '../orders/order.ts'
import { findOwnOrder } from '../orders/orders.ts'
import { idOf, newId } from '../random.ts'
import { refuse, type Request, type Routes } from '../routes.ts'
import { perWorld } from '../world.ts'

const v2 = '/customer/order/v2/api'
const v3 = '/customer/order/v3/api'

interface Rating {
  order_id: string
  rating: number
  rating_type: string
  /** The tip, in dollars. */
  amount: number
  tags: string[]
  comment: string
}

/** What customers may say about a courier, by the number of stars. */
const courierTags = {
  1: ['No llegó', 'Fue grosero', 'Maltrató la orden', 'Manejó mal'],
  2: ['Tardó mucho', 'No siguió las indicaciones', 'Fue poco amable', 'Maltrató la orden'],
  3: ['Tardó un poco', 'No siguió las indicaciones', 'No avisó al llegar'],
  4: ['Llegar más rápido', 'Avisar al llegar', 'Cuidar más la orden'],
  5: ['Llegó rápido', 'Fue amable', 'Cuidó la orden', 'Siguió las indicaciones'],
}

/** And about a shop. */
const shopTags = {
  1: ['Orden equivocada', 'Mal estado', 'Faltó casi todo', 'Llegó fría'],
  2: ['Faltó algo', 'Llegó fría', 'Poca cantidad', 'Mal empaque'],
  3: ['Mejor sabor', 'Llegó fría', 'Faltó algo', 'El empaque'],
  4: ['Más cantidad', 'El empaque', 'Más variedad'],
  5: ['El sabor', 'La cantidad', 'El empaque', 'El precio'],
}

/** By the number of the order; of a shop's order first what was said about the shop. */
const ratings = perWorld(() => new Map<string, object[]>())

export const ratingsAndTips: Routes = {
  'GET /customer/order/:generation/api/order-feedback/:id': sendRatings,

  [`GET ${v2}/order-feedback-options/tips`]: () => [1, 2.5, 5],
  [`GET ${v3}/order-feedback-options/tips`]: () => [1, 2, 3],

  [`GET ${v2}/order-feedback-options/driver-tags`]: () => courierTags,
  [`GET ${v3}/order-feedback-options/driver-tags`]: () => courierTags,
  [`GET ${v2}/order-feedback-options/merchant-tags`]: () => shopTags,
  [`GET ${v3}/order-feedback-options/merchant-tags`]: () => shopTags,

  'PUT /customer/order/:generation/api/order/:type/feedback': takeRatings,
}

function sendRatings(request: Request) {
  const order = findDelivered(request, request.params['id'])
  return ratings(request.world).get(order.order_id) ?? formerRatings(order)
}

function takeRatings(request: Request<{ fleet: Rating; merchant?: Rating }>) {
  const { world, body } = request
  const order = findDelivered(request, body.fleet.order_id)
  if (ratings(world).has(order.order_id) || formerRatings(order).length)
    refuse(409, { message: 'The order has been rated', errorCodes: ['alreadyRated'] })
  // The shop's rating goes first, and a courier order, which may have none, keeps only the other.
  const given = [body.merchant, body.fleet].filter((rating) => rating !== undefined)
  // A missing rating fails both comparisons and is refused too.
  if (!given.every(({ rating }) => rating >= 1 && rating <= 5)) refuse(422, { message: 'Invalid rating' })
  const customer_user_id = order.user._id
  // customer_user_id comes after the spread, so the body can't replace the order's own customer.
  ratings(world).set(
    order.order_id,
    given.map((rating) => ({ _id: newId(), ...rating, customer_user_id })),
  )
  addTip(order, toCents(body.fleet.amount))
}

const findDelivered = (request: Pick<Request, 'world' | 'session' | 'params'>, id?: string) =>
  findOwnOrder(
    request,
    request.params['generation'],
    ({ order_id, order_status }) => order_id === id && order_status === 'delivered',
  )

const threeDays = 3 * 24 * 3_600_000

/** Whatever was delivered longer ago has been rated then. */
function formerRatings({ order_id, updated_at, user }: Order) {
  if (Date.now() - Date.parse(updated_at) < threeDays) return []
  // Gives 3, 4 or 5 stars, the same ones at each call: order 1000 leaves 1, so it gets 4 stars and
  // the tag 'Más cantidad'. The number must be numeric, as NaN would find no tags.
  const rating = (Number(order_id) % 3) + 3
  const tags = shopTags[rating as keyof typeof shopTags].slice(0, 1)
  const given = { order_id, rating, rating_type: 'STARS', amount: 0, tags, comment: '' }
  return [{ _id: idOf(`rating ${order_id}`), ...given, customer_user_id: user._id }]
}

/**
 * Changes the order in place, so every total that includes the tip has to be raised here.
 */
function addTip(order: Order, tip: number) {
  if (!tip) return
  // Adds in cents to avoid fractions of a cent, and counts a missing amount as 0: 12.35 with a tip
  // of 250 cents becomes 14.85.
  const more = (dollars = 0) => toDollars(toCents(dollars) + tip)
  const { additional_info: information } = order
  const { payment_deduction: paid, delivery_charge_breakdown: breakdown, charges_details: charges } = information
  order.amount = more(order.amount)
  information.total = more(information.total)
  information.tip = more(information.tip)
  if (paid) paid.credit_card_deduction = more(paid.credit_card_deduction)
  if (order.type === 'courier') breakdown.total = more(breakdown.total)
  if (!charges) return
  const total = charges.at(-1)!
  // Slips the tip in before the last line, which must be the total. The tip takes the total's
  // position and the total moves one further, so 6 becomes 6 and 7. The copy has to be made before
  // the total changes.
  charges.splice(-1, 0, { ...total, key: 'tip', title: 'Propina', total: toDollars(tip), order: total.order })
  Object.assign(total, { total: more(total.total), order: total.order + 1 })
}
