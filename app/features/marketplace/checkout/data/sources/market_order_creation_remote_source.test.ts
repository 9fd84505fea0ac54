import { beforeEach, expect, test, vi } from 'vitest'
import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { device } from '@/app/core/device/device'
import { HttpClient, type HttpResponse } from '@/app/core/http/http_client'
import { preferences } from '@/app/core/preferences/preferences'
import { CartItem } from '@/app/features/marketplace/cart/data/models/cart_item'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { EnumOrderStatus } from '@/app/features/order/enums/enum_order_status'
import { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { MarketFareModel } from '../models/market_fare_model'
import { MarketOrderCreationModel } from '../models/market_order_creation_model'
import { MarketCheckoutRemoteSource } from './market_checkout_remote_source'
import { MarketOrderCreationRemoteSource } from './market_order_creation_remote_source'

const { v2, v3 } = EnumApisVersion
const merchant = MerchantModel.fromJson({ _id: 'shop', name: 'Ana', business_type: 'food', location: [8.9, -79.5] })
const cartItems = [
  CartItem.fromJson({
    uid: 'a',
    description: 'Sin cebolla',
    price: 5,
    quantity: 2,
    merchant_item: { _id: 'item', parent_item: 'parent', catalog: 'c', corporate_id: 'c', name: 'Pizza', price: 2.5 },
    selectec_attachments: [],
  }),
]
const marketFare = MarketFareModel.fromJson({
  total: 9.5,
  subtotal: 7,
  packing_charges: 0.5,
  taxes: 0.1,
  delivery_charges: 0.2,
  services_charges: 0.3,
  services_taxes: 0.4,
  picking_charges: 0,
  total_taxes: '0.49',
  total_discount_with_tax: 'none',
  additional: { taxes: { packing_charges_tax: 0.03 }, delivery_charges: [{ 'Base Fare': 1 }, { 'Base Fare': 2 }] },
  discounts: { discounts_applied: [{ discount: 'd1', for: 'items' }] },
  original_amounts: { total: 12 },
})
const card = new CardResponseModel({ id: 'card', clientId: 'client' } as CardResponseModel)
const order = new MarketOrderCreationModel({
  merchant,
  marketFare,
  cartItems,
  merchantNotes: 'Con cubiertos',
  driverNotes: 'Portón azul',
  paymentType: EnumPaymentType.credit,
  card,
})

beforeEach(() => void vi.spyOn(device.information, 'read').mockResolvedValue({} as never))

function create(data: object) {
  const client = new HttpClient()
  const send = vi.spyOn(client, 'send').mockResolvedValue({ data } as HttpResponse)
  const body = () => JSON.parse(JSON.stringify(send.mock.lastCall![0].body))
  return { client, body, address: () => send.mock.lastCall![0].url }
}

async function sendOrder(version: EnumApisVersion, changes: Partial<MarketOrderCreationModel> = {}) {
  const { client, body, address } = create({ _id: 'o1', type: 'merchant', order_status: 'new' })
  await new MarketOrderCreationRemoteSource(client).getOrderConfirmation(version, order.copyWith(changes))
  return { ...body(), address: address() }
}

test('an order carries what the customer has seen and written', async () => {
  await preferences.set({ latitude: 9, longitude: -79.6, address: 'Calle 50' })
  const newer = await sendOrder(v3, { forceUpdate: true })
  expect(newer).toMatchObject({
    address: expect.stringMatching('v3/api/order/merchant$'),
    force_update: true,
    delivery_address: 'Calle 50',
    delivery_latitude: 9,
    latitude: 8.9,
    longitude: -79.5,
    restaurant_id: 'shop',
    cart: [{ item_id: 'item', quantity: 2, notes: 'Sin cebolla' }],
    driver_notes: 'Portón azul',
    delivery_notes: 'Con cubiertos',
    is_corporate: false,
    app: { app_name: 'customer' },
  })
  expect(newer.additional_information).toEqual({
    merchant_name: 'Ana',
    merchant_business_type: 'food',
    total: 9.5,
    taxes: 0.1,
    subtotal: 7,
    delivery_charges: 0.2,
    packing_charges: 0.5,
    services_charges: 0.3,
    services_taxes: 0.4,
    packing_charges_tax: 0.03,
    delivery_charge_fare: { base_fare: 2 },
    discounts: expect.objectContaining({ discounts_applied: [{ discount: 'd1', for: 'items' }] }),
    original_amounts: { total: 12 },
    total_taxes: 0.49,
    total_discount_with_tax: 'none',
  })
  const older = await sendOrder(v2)
  expect(older).toMatchObject({ force_update: false, cart: [{ item_id: 'parent' }] })
  expect(Object.keys(older.additionalInformation)).toHaveLength(9)
})

test.each([
  ['a card', v3, {}, { payment_mode: 'CREDIT_CARD', client_payment_method: 'card' }],
  ['a card', v2, {}, { payment_mode: 'NMI', client_id: 'client' }],
  ['Yappy', v3, { paymentType: EnumPaymentType.yappy }, { payment_mode: 'YAPPY' }],
])('%s pays an order of %s', async (_, version, changes, fields) => {
  expect(await sendOrder(version, changes)).toMatchObject(fields)
})

test('Yappy gets the phone without its country, and where to come back to', async () => {
  await preferences.set({ phoneNumber: '+50761234567', phoneCode: '+507' })
  const { additionalInformation } = await sendOrder(v2, { paymentType: EnumPaymentType.yappy })
  expect(additionalInformation).toMatchObject({
    payment_phone: '61234567',
    return_url: expect.stringMatching('/yappy/success/$'),
  })
})

test('companies pay orders of the older backend alone, if the customer wants them to', async () => {
  await preferences.set({ isCorporate: true, isMarketCorporate: true, marketSelectCorporate: true })
  const older = await sendOrder(v2)
  expect(older).toMatchObject({ is_corporate: true })
  expect(older).not.toHaveProperty('payment_mode')
  expect(await sendOrder(v3)).toMatchObject({ is_corporate: false, payment_mode: 'CREDIT_CARD' })
  await preferences.set({ marketSelectCorporate: false })
  expect(await sendOrder(v2)).toMatchObject({ is_corporate: false, payment_mode: 'NMI' })
  await preferences.set({ marketSelectCorporate: true })

  const { client, body } = create({ total: 5 })
  const source = new MarketCheckoutRemoteSource(client)
  await source.getMarketFare(v2, cartItems, merchant)
  expect(body()).toMatchObject({ is_corporate: true, merchant_id: 'shop' })
  await source.getMarketFare(v3, cartItems, merchant)
  expect(body()).toMatchObject({ is_corporate: false, latitude: 8.9, longitude: -79.5, add_discounts: true })
})

test('without a total nothing can be paid', async () => {
  const fare = new MarketCheckoutRemoteSource(create({}).client).getMarketFare(v3, cartItems, merchant)
  await expect(fare).rejects.toThrow('total')
})

test('an order to be paid with Yappy waits for that, and keeps the shop that it was ordered from', async () => {
  const { client } = create({ _id: 'o1', type: 'pre-order', order_status: 'new', merchant: { _id: 'other' } })
  const created = await new MarketOrderCreationRemoteSource(client).getOrderConfirmation(v2, order)
  expect(created).toMatchObject({ merchant, orderStatus: EnumOrderStatus.pendingPayment })
})
