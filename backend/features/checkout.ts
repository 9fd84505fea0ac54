/*
 * Prices a cart, takes the order for it, and serves the Yappy payment page that can follow.
 * Estimate and order build the bill in the same way, from the shop, the cart, the place of
 * delivery and whether it is the customer's first order there. takeOrder runs its checks before it
 * takes the payment and stores the order after both, so a refusal leaves no order behind. For
 * Yappy, the page later posts how the payment ended, and that moves the order on or cancels it.
 */
import { refusals } from '../data/refusals.ts'
import { describeShop, findShop, type Shop } from '../data/shops.ts'
import { createBill, type Bill, type CartLine } from '../orders/bill.ts'
import { describeFare } from '../orders/fare.ts'
import { createMarketOrder, type MarketOrder, type Payment } from '../orders/market_order.ts'
import { isUnpaid } from '../orders/order.ts'
import { findOrder, moveOrder, ordersOf, placeOrder } from '../orders/orders.ts'
import { chargeCard, checkCompany, checkDebt, refuseTwin } from '../orders/payment.ts'
import { checkAmounts, checkCart, loseAnswer, refuseByWord } from '../orders/refusals.ts'
import { refuse, type Request, type Routes } from '../routes.ts'
import type { World } from '../world.ts'
import { customerOf, type Customer } from './auth.ts'
import { readPage } from './web_pages.ts'

interface FareRequest {
  merchant_id: string
  cart: CartLine[]
  is_corporate: boolean
  /** Where the shop is, or for the older generation where the customer is. */
  latitude: number
  longitude: number
  delivery_latitude?: number
  delivery_longitude?: number
}

interface OrderRequest {
  force_update: boolean
  restaurant_id: string
  cart: CartLine[]
  /** What the shop should know, and what the courier should. */
  delivery_notes: string
  driver_notes: string
  delivery_address: string
  delivery_latitude: number
  delivery_longitude: number
  is_corporate: boolean
  payment_mode?: 'YAPPY' | 'NMI' | 'CREDIT_CARD'
  client_id?: string
  client_payment_method?: string
  additionalInformation?: Information
  additional_information?: Information
}

interface Information {
  total: number
  return_url?: string
  payment_phone?: string
}

function sendFare({ world, session, body }: Request<FareRequest>) {
  const customer = customerOf(session)
  const point = {
    lat: body.delivery_latitude ?? body.latitude,
    lng: body.delivery_longitude ?? body.longitude,
  }
  if (body.is_corporate) checkCompany(customer)
  const shop = shopOf(body.merchant_id)
  const bill = createBill(shop, body.cart, point, isFirstOrder(world, customer, shop))
  checkCart(bill, point)
  return describeFare(bill)
}

function takeOrder({ world, session, body }: Request<OrderRequest>) {
  const customer = customerOf(session)
  const point = { lat: body.delivery_latitude, lng: body.delivery_longitude }
  const shop = shopOf(body.restaurant_id)
  refuseByWord(body.delivery_notes, body)
  const bill = createBill(shop, body.cart, point, isFirstOrder(world, customer, shop))
  checkCart(bill, point)
  checkAmounts(bill, describeShop(shop).settings.delivery_minimum_order_amount ?? 0, informationOf(body).total)
  checkDebt(world, customer)
  // With force_update the search for a twin is left out. Orders without items don't count as
  // twins; the others are compared by what they hold, not by their price.
  if (!body.force_update)
    refuseTwin(world, customer, ({ items }) => !!items && thingsOf(items) === thingsOf(bill.lines))
  const delivery = {
    address: body.delivery_address,
    point,
    merchantNotes: body.delivery_notes,
    driverNotes: body.driver_notes,
  }
  const order = createMarketOrder(customer, bill, delivery, takePayment(world, customer, body, bill))
  // Names under .invalid never resolve, so an order with this word in its notes gets a payment
  // page that can't open.
  if (body.delivery_notes.includes('#yappy-no-abre')) order.order_details.callback_url = 'https://yappy.invalid/'
  placeOrder(world, order)
  // Comes after placeOrder, so the order stands even when its answer is lost.
  loseAnswer(body.delivery_notes)
  return order
}

/**
 * Turns lines into text such as '2 a,1 b' for two of a and one of b. The order of the lines
 * counts, and an offer's id goes before the line's own.
 */
const thingsOf = (lines: { quantity: number; _id?: string; offer?: { _id: string } }[]) =>
  lines.map(({ quantity, _id, offer }) => `${quantity} ${offer?._id ?? _id}`).join()

/**
 * The company comes first, then Yappy, and a card is what remains, so a corporate order ignores
 * payment_mode. Only the card needs the total here; a Yappy payment is settled later, by what the
 * page posts.
 */
function takePayment(world: World, customer: Customer, body: OrderRequest, { shop, total }: Bill): Payment {
  if (body.is_corporate) {
    checkCompany(customer)
    return { corporate: true }
  }
  if (body.payment_mode === 'YAPPY') {
    if (!describeShop(shop).settings.payment_methods.includes('yappy')) refuse(400, refusals['#sin-yappy'])
    const { return_url: returnUrl = '', payment_phone: phone = '' } = informationOf(body)
    return { yappy: { returnUrl, phone } }
  }
  return chargeCard(world, customer, body.client_payment_method ?? body.client_id, total)
}

/**
 * Either spelling may come, but one of them must: takeOrder reads the total from it.
 */
const informationOf = (body: OrderRequest) => body.additional_information ?? body.additionalInformation!

/**
 * True for a customer without orders, as `every` holds on an empty list; orders without a merchant
 * don't stand in the way. It must be asked before placeOrder, or the new order would count against
 * itself.
 */
const isFirstOrder = (world: World, customer: Customer, shop: Shop) =>
  ordersOf(world, customer).every(({ merchant }) => merchant?._id !== shop._id)

const shopOf = (id: string): Shop => findShop(id) ?? refuse(400, refusals['#adios'])

const services = ['v2', 'v3']

export const checkout: Routes = {
  ...Object.fromEntries(
    services.flatMap((generation) => [
      [`POST /customer/payment/${generation}/api/marketplace-fare-estimate`, sendFare],
      [`POST /customer/order/${generation}/api/order/merchant`, takeOrder],
    ]),
  ),

  'GET /stand-in/pages/yappy/:id': () => readPage('yappy'),

  'GET /stand-in/yappy/:id': ({ world, params }) => {
    const { additional_info: information, amount, delivery_notes } = findOrder(world, params['id']) as MarketOrder
    return {
      amount,
      phone: information.payment_phone,
      answer: delivery_notes.includes('#yappy-falla') ? 'fail' : 'success',
      ends: {
        success: information.return_url,
        cancel: information.fail_url,
        fail: `${information.fail_url}/order/error`,
      },
    }
  },

  'POST /stand-in/yappy/:id': ({ world, params, body }: Request<{ end: 'success' | 'cancel' | 'fail' }>) => {
    const order = findOrder(world, params['id'])
    // An answer for an order that is no longer unpaid is ignored, so a late one can't cancel an
    // order that has been paid.
    if (!isUnpaid(order)) return
    if (body.end === 'success') return moveOrder(world, order)
    order.order_details.cancelled_reason =
      body.end === 'cancel' ? 'payment cancellation callback' : 'error in yappy payment proccess'
    moveOrder(world, order, 'cancelled')
  },
}
