import { describe, expect, test } from 'vitest'
import { EnumOrderPaymentStatus } from '../../enums/enum_order_payment_status'
import { EnumOrderStatus } from '../../enums/enum_order_status'
import { EnumOrderType } from '../../enums/enum_order_type'
import { utilOrderPaymentWasProccesed } from '../../utils/util_order_payment'
import { CourierOrderModel } from './courier_order_model'
import { MarketOrderModel } from './market_order_model'
import { getOrderFromJson } from './order_model'

const market = (json: object) => MarketOrderModel.fromJson({ type: 'merchant', order_status: 'accepted', ...json })

test.each([
  ['merchant', 'new', MarketOrderModel, EnumOrderType.merchant, EnumOrderStatus.pending],
  ['yappy', 'new', MarketOrderModel, EnumOrderType.preOrder, EnumOrderStatus.pendingPayment],
  ['pre-order', 'accepted', MarketOrderModel, EnumOrderType.preOrder, EnumOrderStatus.accepted],
  ['courier', 'returned', CourierOrderModel, EnumOrderType.courier, EnumOrderStatus.cancelled],
  ['courier', 'preparing', CourierOrderModel, EnumOrderType.courier, EnumOrderStatus.accepted],
])('an order of the kind %s that is "%s"', (type, order_status, kind, orderType, orderStatus) => {
  const order = getOrderFromJson({ type, order_status })
  expect(order).toBeInstanceOf(kind)
  expect(order).toMatchObject({ type: orderType, orderStatus, deliveries: [], images: [] })
})

test('an order of an unknown kind is none, and one without a status or with a field of another type is refused', () => {
  expect(getOrderFromJson({ type: 'dhl', order_status: 'new' })).toBeUndefined()
  expect(() => getOrderFromJson({ type: 'merchant' })).toThrow('order_status')
  expect(() => market({ items: [{ name: 'Café', price: 2 }] })).toThrow('quantity')
  expect(() => market({ additional_info: { time_fare: 3 } })).toThrow('time_fare')
  expect(() => market({ order_details: { payments: { initial_payment: { payment_status: 'paid' } } } })).toThrow('paid')
})

test('an order to be paid with Yappy is known by its id as long as it has no number', () => {
  const order = getOrderFromJson({ _id: 'a1', type: 'yappy', order_status: 'new', external_order_id: 7 })
  expect(order).toMatchObject({ isYappy: true, orderId: 'a1', externalOrderId: '7' })
})

describe('the total', () => {
  const yappy = { payment_mode: 'Yappy', order_status: 'cancelled', amount: 10 }
  const timedOut = { order_details: { cancelled_reason: 'time to make payment over' } }
  const charges_details = [
    { key: 'subtotal', total: 9, can_access: '*' },
    { key: 'total', total: '12.5', can_access: 'customer' },
  ]
  const delivery = { delivery_charge_breakdown: { delivery_charge: 3.5 } }

  test.each([
    ['the amount', { amount: 10 }, 10],
    ['the delivery as it came out', { amount: 10, additional_info: { ...delivery, delivery_charges: '2' } }, 11.5],
    ['the same against the order itself', { amount: 10, shipping_cost: 3, additional_info: delivery }, 10.5],
    ['nothing once cancelled', { amount: 10, order_status: 'cancelled' }, 0],
    ['what Yappy has taken, also then', yappy, 10],
    ['nothing if Yappy has taken nothing', { ...yappy, ...timedOut }, 0],
    ['the line of the total', { metadata: { api_version: 'v3' }, additional_info: { charges_details } }, 12.5],
    ['nothing without that line', { metadata: { api_version: 'v3' }, amount: 10 }, 0],
  ])('of a marketplace order is %s', (_, json, total) => {
    expect(market(json).calculatedTotal).toBe(total)
  })

  test.each([
    ['accepted', { delivery_charge_breakdown: { total: 5 }, total: 7.25 }, 5],
    ['accepted', { delivery_charge_breakdown: { total: 0 }, total: 7.25 }, 7.25],
    ['accepted', undefined, 0],
    ['rejected', { total: 7.25 }, 0],
  ])('of an errand that is %s, with %j, is %d', (order_status, additional_info, total) => {
    expect(CourierOrderModel.fromJson({ type: 'courier', order_status, additional_info }).calculatedTotal).toBe(total)
  })
})

test('a payment with Yappy is done on the newer backend once it was captured', () => {
  const paid = (payment_status?: string) =>
    utilOrderPaymentWasProccesed(
      market({
        payment_mode: 'yappy',
        metadata: { api_version: 'v3' },
        order_details: { payments: { initial_payment: { payment_status } } },
      }),
    )
  expect([undefined, 'initialized', EnumOrderPaymentStatus.captured].map(paid)).toEqual([false, false, true])
})
