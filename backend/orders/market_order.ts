/*
 * Turns a priced bill, a delivery and a payment into the order that the service keeps for a shop
 * purchase. The version of the shop and the way of paying together decide the type, the first
 * status and the payment fields. Amounts are repeated at the top level and in the additional
 * information, so code that changes one later must change the other as well. The bill is taken as
 * it is and only converted from cents to dollars.
 */
import type { Card } from '../data/cards.ts'
import type { Point } from '../data/places.ts'
import { describeShop } from '../data/shops.ts'
import type { Customer } from '../features/auth.ts'
import { toDollars, type Bill } from './bill.ts'
import { describeCharges, describeDiscounts } from './fare.ts'
import { createOrder, createPayments, type Order } from './order.ts'

export interface Delivery {
  address: string
  point: Point
  merchantNotes?: string
  driverNotes?: string
}

/** By card, with what the customer's balance takes over, by Yappy, or by the company. */
export type Payment =
  | { card: Card; cash?: number }
  | { yappy: { returnUrl: string; phone: string } }
  | { corporate: true }

/**
 * Taken from what the function returns, so fields that the general order leaves open, such as the
 * subtotal, stay typed for code that adjusts an order.
 */
export type MarketOrder = ReturnType<typeof createMarketOrder>

/** What somebody buys in a shop. */
export function createMarketOrder(
  customer: Customer,
  bill: Bill,
  { address, point, merchantNotes = '', driverNotes = '' }: Delivery,
  payment: Payment,
  at = new Date(),
) {
  const { shop, lines, subtotal, way, delivery, packing, service, goodsTax, deliveryTax, total } = bill
  const merchant = describeShop(shop)
  const { api_version } = merchant.settings.metadata
  const isNewer = api_version === 'v3'
  const yappy = 'yappy' in payment ? payment.yappy : undefined
  // At most one of the two is set; when both are missing, the company pays.
  const card = 'card' in payment ? payment.card : undefined
  // Yappy at an older shop makes a pre-order that starts as new. At a newer shop it stays a
  // merchant order, but waits as pending.
  const base = createOrder(yappy && !isNewer ? 'pre-order' : 'merchant', customer, at)
  if (yappy && isNewer) base.order_status = 'pending'
  const taxes = toDollars(goodsTax + deliveryTax)
  // A function, so that each stop gets arrays of its own. Photos are later pushed into them, and a
  // shared array would show the pick-up photo at the customer's door too.
  const stop = () => ({ notes: '', images: [] as string[], signatures: [], receipt: [], state: '' as const })
  return {
    ...base,
    metadata: { api_version },
    merchant,
    merchant_id: shop._id,
    id_restaurant: shop.index + 100,
    items: lines.map(({ offer, quantity, notes, price }) => ({
      _id: offer._id,
      name: offer.product.name,
      description: offer.product.description,
      price: toDollars(price),
      quantity,
      item_notes: notes,
    })),
    images: [],
    amount: toDollars(total),
    subtotal: toDollars(subtotal),
    tax: taxes,
    shipping_cost: toDollars(delivery),
    packing_charges: toDollars(packing),
    discount: toDollars(bill.saved),
    payment_mode: yappy ? 'yappy' : card ? (isNewer ? 'CREDIT_CARD' : 'NMI') : 'CORPORATE',
    payment_status: yappy ? 'pending' : 'processed',
    is_yappy: !!yappy,
    from_address: merchant.address_display,
    from_latitude: shop.point.lat,
    from_longitude: shop.point.lng,
    delivery_address: address,
    delivery_latitude: point.lat,
    delivery_longitude: point.lng,
    delivery_notes: merchantNotes,
    driver_notes: driverNotes,
    deliveries: [
      { ...stop(), address: merchant.address_display, latitude: shop.point.lat, longitude: shop.point.lng },
      { ...stop(), address, latitude: point.lat, longitude: point.lng, notes: driverNotes },
    ],
    order_details: {
      is_immediate: 1,
      is_oneway: 1,
      is_corporate: 'corporate' in payment ? 1 : 0,
      delivery_time: base.created_at,
      client_payment_method: card,
      cart: lines.map(({ offer, quantity, notes, price, choices }) => ({
        name: offer.product.name,
        quantity,
        notes,
        price: toDollars(price),
        customizations: choices,
      })),
      callback_url: yappy && `/stand-in/pages/yappy/${base._id}`,
      payments: createPayments(!yappy),
      has_order_adjustment: false,
      request_metadata: { platform: 'mobile' },
    },
    additional_info: {
      total: toDollars(total),
      taxes,
      subtotal: toDollars(subtotal),
      delivery_charges: toDollars(delivery),
      packing_charges: toDollars(packing),
      services_charges: toDollars(service),
      services_taxes: 0,
      total_discount: toDollars(bill.saved),
      original_subtotal: 0,
      debt: 0,
      merchant_name: shop.name,
      merchant_business_type: shop.business_type,
      delivery_charge_breakdown: {
        base_fare: toDollars(way.base),
        distance_fare: toDollars(delivery - way.base),
        delivery_charge: toDollars(delivery),
        total: toDollars(delivery),
      },
      payment_deduction: deduct(total, payment),
      discounts: describeDiscounts(bill),
      ...(isNewer && { charges_details: describeCharges(bill) }),
      ...(yappy && {
        return_url: yappy.returnUrl + base._id,
        fail_url: yappy.returnUrl.replace('success', 'fail') + base._id,
        payment_phone: yappy.phone,
      }),
    },
  } satisfies Order
}

/** Who pays how much of it. */
export function deduct(total: number, payment: Payment): Order['additional_info']['payment_deduction'] {
  // Yappy takes the whole total, with no share from the balance.
  if ('yappy' in payment) return { yappy_deduction: toDollars(total) }
  // No deduction stands for a company order, where the customer pays nothing.
  if ('corporate' in payment) return undefined
  const { cash = 0 } = payment
  // The balance is counted in cents: a total of 1500 with 400 from the balance gives 11.00 by card
  // and 4.00 from the wallet. With a balance share of zero the wallet field is left out
  // altogether.
  return { credit_card_deduction: toDollars(total - cash), ...(cash && { wallet_deduction: toDollars(cash) }) }
}
