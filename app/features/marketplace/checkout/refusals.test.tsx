// @vitest-environment happy-dom
import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { beforeEach, expect, test, vi } from 'vitest'
import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { forgetCustomer } from '@/app/core/cubit/cubit'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient, HttpRequestError, type HttpRequest, type HttpResponse } from '@/app/core/http/http_client'
import { AppLocalDatabase } from '@/app/core/local_database/app_local_database'
import { MemoryDatabase } from '@/app/core/local_database/memory_database'
import { preferences } from '@/app/core/preferences/preferences'
import { Page, PageContext } from '@/app/core/routes/page'
import { ZuviRouter } from '@/app/core/routes/router'
import { DebtInfoCubit } from '@/app/features/debt/presentation/cubit/debt_info_cubit'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { defaultPosition } from '@/app/features/location/data/models/zuvi_lat_lng'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { CartItem } from '@/app/features/marketplace/cart/data/models/cart_item'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { setupDependencies } from '@/app/setup_dependencies'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { createCard } from '@/backend/data/cards'
import { refusals } from '@/backend/data/refusals'
import { settings } from '@/backend/features/settings'
import { findRoute } from '@/backend/routes'
import { MarketFareModel } from './data/models/market_fare_model'
import { MarketOrderCreationModel } from './data/models/market_order_creation_model'
import { MarketOrderCreationInfoCubit } from './presentation/cubit/market_order_creation_info_cubit'
import { MarketcheckoutfareCubit } from './presentation/cubit/marketcheckoutfare_cubit'
import { MarketCheckoutCosts } from './presentation/widgets/costs/market_checkout_costs'
import { MarketCheckoutPayButton } from './presentation/widgets/payment/market_checkout_pay_button'
import { createMarketOrder } from './utils/create_market_order'
import { tellFareRefusal } from './utils/refusals'

const gone = { itemsDisabled: ['i'] }
const answers = {
  ...refusals,
  '#sin-plato': { ...refusals['#agotado'], ...gone },
  '#sin-linea': { ...refusals['#linea'], ...gone },
  // Of these the app knows nothing more.
  '#sin-nombre': { message: 'No' },
  '#sin-nombre-ni-plato': { message: 'No', ...gone },
}

type Word = keyof typeof answers
type Place = 'home' | 'shop' | 'cart' | 'checkout' | 'support' | 'debts' | 'order'
type Refusal = readonly [word: Word, title: string, buttons: Record<string, Place>]

const support = { 'Escribir a soporte': 'support', Volver: 'checkout' } as const
const anotherMethod = { 'Cambiar método de pago': 'checkout' } as const
const anotherCard = { Pagar: 'order' } as const

/** What each refusal says, and where its buttons lead. */
const ofBoth: readonly Refusal[] = [
  ['#cobertura', 'El comercio no llega hasta ahí', { Entendido: 'home' }],
  ['#cerrado', 'El comercio está cerrado', { 'Ver otros comercios': 'home' }],
  ['#cantidad', 'El máximo de unidades de Pizza es 2.', { 'Volver al comercio': 'shop' }],
  ['#agotado', 'Algo se agotó', { Entendido: 'shop' }],
  ['#sin-plato', 'Algo se agotó', { Entendido: 'cart' }],
  ['#sin-nombre-ni-plato', 'Algo se agotó', { Entendido: 'cart' }],
  ['#sin-linea', 'Algo se agotó', { Entendido: 'cart' }],
  ['#linea', 'Estos productos cambiaron', { 'Elegir de nuevo': 'shop' }],
  ['#zona', 'Por ahora no es posible', { Entendido: 'home' }],
  ['#lejos', 'Por ahora no es posible', { Entendido: 'home' }],
  ['#bloqueado', 'Algo salió mal', support],
  ['#abuso', 'Algo salió mal', support],
  ['#sin-empresa', 'Algo salió mal', support],
  ['#sin-saldo', 'Algo salió mal', support],
  ['#sin-compras', 'Algo salió mal', support],
  ['#sin-envios', 'Algo salió mal', support],
  ['#minimo', 'Te falta un poco', { 'Agregar productos': 'shop', 'Volver al carrito': 'cart' }],
  ['#precios', 'Cambiaron algunos precios', { Actualizar: 'checkout' }],
  ['#cerro', 'El comercio acaba de cerrar', { 'Ver otros comercios': 'home', 'Contactar a Zuvi': 'support' }],
  ['#adios', 'El comercio ya no está en Zuvi', { 'Ir al inicio': 'home' }],
  ['#lluvia', 'Llueve muy fuerte', { Entendido: 'checkout' }],
]
const ofOrders: readonly Refusal[] = [
  ...ofBoth,
  ['#sin-nombre', 'No pudimos hacerlo', support],
  ['#pausa', 'El comercio tiene muchas órdenes', { 'Ver otros comercios': 'home' }],
  ['#retirado', 'Algo se agotó', { Entendido: 'shop' }],
  ['#deuda', 'Tienes un pago pendiente', { 'Pagar ahora': 'debts', 'Ahora no': 'checkout' }],
  ['#saldo', 'Tienes un saldo pendiente', { 'Pagar ahora': 'debts', 'Más tarde': 'checkout' }],
  ['#yappy', 'Por ahora no es posible', anotherMethod],
  ['#sin-yappy', 'Por ahora no es posible', anotherMethod],
  ['#tarjeta', 'Por ahora no es posible', anotherMethod],
  ['#cierre', 'Por ahora no es posible', anotherMethod],
  ['#fondos', 'No pudimos cobrar tu orden', anotherCard],
  ['#banco-fondos', 'No hay fondos suficientes', anotherCard],
  ['#banco-vencida', 'Tu tarjeta venció', anotherCard],
  ['#banco-no', 'No pudimos procesar el pago', anotherCard],
  ['#repetida', 'Ya hiciste esta orden', { 'Pedir otra vez': 'order', 'No, gracias': 'checkout' }],
  ['#banco', 'El banco no contestó', { 'Intentar otra vez': 'order', 'Revisar el carrito': 'cart' }],
]
const ofFares: readonly Refusal[] = [
  ...ofBoth,
  ['#pausa', 'El comercio está cerrado', { 'Ver otros comercios': 'home' }],
  ['#retirado', 'Estos productos cambiaron', { 'Elegir de nuevo': 'shop' }],
  // There is no order yet to try again.
  ['#repetida', 'Ya hiciste esta orden', { 'Pedir otra vez': 'checkout', 'No, gracias': 'checkout' }],
  ['#banco', 'El banco no contestó', { 'Intentar otra vez': 'checkout', 'Revisar el carrito': 'cart' }],
]
/** Of these the costs say enough. */
const silentOfFares: readonly Word[] = ['#sin-nombre', '#deuda', '#yappy', '#tarjeta', '#fondos']

const configured = expect.stringMatching(/^genericErrorCode ErrorCodesModel\(codeName: \w+, title: /)
/** How the analytics name those that they know. */
const recorded: Partial<Record<Word, string>> = {
  '#cobertura': 'StoreOutOfCoverageFailure ',
  '#zona': 'ZuviOutOfCoverageFailure ',
  '#cerrado': 'MerchantDoesntAcceptOrdersNowFailure The merchant is closed',
  '#pausa': 'MerchantDoesntAcceptOrdersNowFailure The merchant has paused its orders',
  '#agotado': 'ItemOutOfStockFailure',
  '#sin-plato': 'ItemOutOfStockFailure',
  '#sin-linea': 'itemCartNotFoundOnPayOrderFailure',
  '#retirado': 'ItemDoesntExistFailure ',
  '#linea': 'itemCartNotFoundOnPayOrderFailure',
  '#deuda': 'DebtError 12.5',
  '#bloqueado': 'ZuviBlockError zuvi-block',
  '#abuso': 'ZuviBlockError err-uba-01',
  '#yappy': 'PaymentMethodNotAvailable EnumPaymentType.yappy',
  '#sin-yappy': 'PaymentMethodNotAvailable EnumPaymentType.yappy',
  '#tarjeta': 'PaymentMethodNotAvailable EnumPaymentType.credit',
  '#cierre': 'PaymentMethodNotAvailable EnumPaymentType.yappy',
  '#sin-empresa': 'CorporateDisableWithAccountFailure ',
  '#sin-saldo': 'CorporateInsufficientBalanceFailure ',
  '#sin-compras': 'CorporateDisableForMarketplaceFailure ',
  '#sin-envios': 'CorporateDisableForCourierFailure ',
  '#minimo': configured,
  '#precios': configured,
  '#repetida': configured,
  '#saldo': configured,
  '#cerro': configured,
  '#banco': configured,
  '#adios': configured,
  '#lluvia': configured,
}

const eachButton = (table: readonly Refusal[]) =>
  table.flatMap(([word, title, buttons]) =>
    Object.entries(buttons).map(([button, place]) => [word, title, button, place] as const),
  )

const { router } = ZuviRouter
const location = [8.98, -79.52]
const merchant = MerchantModel.fromJson({ _id: 's', name: 'Ana', business_type: '60083dca46a6e1d29a55f6ac', location })
const line = CartItem.fromJson({
  uid: 'a',
  description: '',
  price: 5,
  quantity: 3,
  merchant_item: { _id: 'i', catalog: 'c', corporate_id: 'c', parent_item: 'p', name: 'Pizza', price: 5 },
  selectec_attachments: [],
})
const order = new MarketOrderCreationModel({
  merchant,
  marketFare: MarketFareModel.fromJson({ total: 5 }),
  cartItems: [line],
  merchantNotes: '',
  driverNotes: '',
  paymentType: EnumPaymentType.credit,
})

const card = { ...createCard('Ana', '4000000000004815', '12/99'), default_card: true }

/** The stand-in refuses the next order or fare with this, and takes those that follow. */
let refused: Word | undefined
const sent = vi.fn()

async function answer(options: Partial<HttpRequest> & { url: string }): Promise<HttpResponse> {
  const { method = 'GET', url, body } = options
  const refuse = (status: number, data: unknown) => {
    const response = { status, data } as HttpResponse
    throw new HttpRequestError('response', { method, url } as HttpRequest, response)
  }
  if (url.endsWith('/order/merchant') || url.endsWith('/marketplace-fare-estimate')) {
    if (refused) refuse(400, answers[refused])
    sent(body)
    return { data: { _id: 'o', type: 'merchant', order_status: 'new', total: 5 } } as HttpResponse
  }
  if (url.endsWith('/vault')) return { data: [card] } as HttpResponse
  const route = findRoute(settings, method, url) ?? refuse(404, {})
  return { data: route?.answer({} as never) } as HttpResponse
}

setupDependencies()
injector.registerSingleton(HttpClient, Object.assign(new HttpClient(), { send: answer }))
injector.registerSingleton(AppLocalDatabase, new MemoryDatabase())
// Other hosts are only asked for the address of a point.
const address = { status: 'OK', results: [{ formatted_address: 'Calle 50' }] }
vi.stubGlobal('fetch', async () => Response.json(address))

beforeEach(async () => {
  vi.useFakeTimers()
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
  vi.spyOn(console, 'error').mockImplementation(() => {})
  vi.spyOn(device.connectivity, 'check').mockResolvedValue(true)
  vi.spyOn(injector.get(DebtInfoCubit), 'getDebtInfo').mockResolvedValue({ value: 12.5 })
  await injector.get(GlobalSettingsCubit).getPaymentMethodsYappySettings()
})

const places = new Map<string | undefined, Place>([
  ['/home', 'home'],
  ['/merchant_details', 'shop'],
  ['/cart_details', 'cart'],
  ['/market_checkout', 'checkout'],
  ['/debt_details', 'debts'],
])

/** Waits for the dialog, presses a button of it, and tells where that has led. */
async function press(title: string, name: string): Promise<Place> {
  await vi.advanceTimersByTimeAsync(1000)
  const root = createRoot(document.body)
  await act(async () => root.render(router.top?.content))
  expect(document.body.textContent).toContain(title)
  const chat = vi.spyOn(device.links, 'open').mockResolvedValue(true)
  refused = undefined
  const button = [...document.querySelectorAll('button')].find(({ textContent }) => textContent === name)
  await act(async () => button?.click())
  await act(async () => root.unmount())
  await vi.advanceTimersByTimeAsync(1000)
  if (chat.mock.calls.length > 0) return 'support'
  return places.get(router.top?.name) ?? 'order'
}

async function openCheckout(word: Word): Promise<CartCubit> {
  refused = undefined
  const cart = injector.get(CartCubit)
  cart.forceSetMerchantAndCleanCartItems(merchant)
  cart.addCartItem(line)
  await cart.restored
  await injector.get(MarketcheckoutfareCubit).getMarketFare()
  refused = word
  router.routes = [
    '/home',
    '/cart_details',
    '/market_checkout',
    '/merchant_details',
    '/debt_details',
    '/order/:id',
  ].map((path) => ({
    path,
    build: () => null,
  }))
  router.go('/home')
  void router.push('/cart_details')
  void router.push('/market_checkout')
  return cart
}

test.each(eachButton(ofOrders))('an order refused by %s says "%s"; "%s" leads to the %s', async (...refusal) => {
  const [word, title, name, place] = refusal
  const cart = await openCheckout(word)
  const log = vi.spyOn(ZuviAnalytics.prototype, 'logOrderMarketPurchase')
  injector.get(MarketOrderCreationInfoCubit).setOrderCreationInfo(order)
  void createMarketOrder()
  expect(await press(title, name)).toBe(place)
  expect(log.mock.calls[0]![2]).toEqual({ error: recorded[word] ?? 'Error General' })
  expect(cart.cartItems).toHaveLength(place === 'order' || word === '#linea' ? 0 : 1)
  if (place === 'order') expect(sent.mock.lastCall![0].force_update).toBe(name === 'Pedir otra vez')
  if (name === 'Pagar') expect(sent.mock.lastCall![0].client_id).toBe(card.client_id)
})

test('for an order that a company pays no card of the customer is offered', async () => {
  await preferences.set({ isCorporate: true, isMarketCorporate: true, marketSelectCorporate: true })
  await openCheckout('#fondos')
  injector.get(MarketOrderCreationInfoCubit).setOrderCreationInfo(order)
  void createMarketOrder()
  expect(await press('No pudimos hacerlo', 'Volver')).toBe('checkout')
  await preferences.set({ marketSelectCorporate: false })
})

test.each([
  ['#sin-empresa', 'Tu cuenta corporativa está desactivada'],
  ['#sin-nombre', 'No pudimos calcular'],
] as const)('whose company is to pay reads in place of a fare refused by %s: "%s"', async (word, reason) => {
  await preferences.set({ isCorporate: true, isMarketCorporate: true, marketSelectCorporate: true })
  await openCheckout(word)
  await injector.get(MarketcheckoutfareCubit).getMarketFare()
  const root = createRoot(document.body)
  await act(async () => root.render(<MarketCheckoutCosts isPlaceNew={false} />))
  expect(document.body.textContent).toContain(reason)
  await act(async () => root.unmount())
  await preferences.set({ marketSelectCorporate: false })
})

test('what a company was to pay and no longer does is not charged to the customer when they order it again', async () => {
  await preferences.set({ isCorporate: true, isMarketCorporate: true, marketSelectCorporate: true })
  await openCheckout('#repetida')
  injector.get(MarketOrderCreationInfoCubit).setOrderCreationInfo(order)
  void createMarketOrder()
  await vi.advanceTimersByTimeAsync(1000)
  await preferences.set({ isMarketCorporate: false })
  sent.mockClear()
  expect(await press('Ya hiciste esta orden', 'Pedir otra vez')).toBe('checkout')
  expect(sent.mock.calls).toEqual([[expect.not.objectContaining({ force_update: true })]])
  await preferences.set({ marketSelectCorporate: false })
})

test('what has changed since the fare was asked for is not paid at that price', async () => {
  await openCheckout('#zona')
  refused = undefined
  await injector.get(LocationManagerCubit).savingLocation(defaultPosition, { address: 'Calle 50', homeAddress: 'Casa' })
  await injector.get(MarketcheckoutfareCubit).getMarketFare()
  const root = createRoot(document.body)
  const button = <MarketCheckoutPayButton readNotes={() => ({ driverNotes: '', merchantNotes: '' })} />
  const page = new Page(router, router.top!)
  await act(async () => root.render(<PageContext value={page}>{button}</PageContext>))
  const pay = async () => {
    await act(() => vi.advanceTimersByTimeAsync(1000))
    sent.mockClear()
    await act(async () => document.querySelector('button')!.click())
    await act(() => vi.advanceTimersByTimeAsync(1000))
    return sent.mock.calls.map(([body]) => ('force_update' in body ? 'order' : 'fare'))
  }
  await preferences.set({ latitude: 9 })
  expect(await pay()).toEqual(['fare'])
  expect(await pay()).toEqual(['order'])
  await act(async () => root.unmount())
})

test('whose session ends while they order hears that there may be an order', async () => {
  await openCheckout('#zona')
  injector.get(MarketOrderCreationInfoCubit).setOrderCreationInfo(order)
  vi.spyOn(injector.get(HttpClient), 'send').mockImplementationOnce(async (request) => {
    forgetCustomer({ mayReturn: true })
    throw new HttpRequestError('unknown', request as HttpRequest)
  })
  void createMarketOrder()
  expect(await press('No sabemos si tu orden se creó', 'Escribir a soporte')).toBe('support')
  expect(injector.get(MarketOrderCreationInfoCubit).state).toBeUndefined()
})

test('no refusal of the stand-in is left out', () => {
  const tried = ofOrders.map(([word]) => word)
  expect(Object.keys(refusals).filter((word) => !tried.includes(word as Word))).toEqual([])
})

test.each(eachButton(ofFares))('a fare refused by %s says "%s"; "%s" leads to the %s', async (...refusal) => {
  const [word, title, name, place] = refusal
  const cart = await openCheckout(word)
  const fare = injector.get(MarketcheckoutfareCubit)
  await fare.getMarketFare()
  tellFareRefusal(fare.state, merchant, { address: '', position: defaultPosition })
  expect(await press(title, name)).toBe(place)
  expect(cart.cartItems).toHaveLength(word === '#linea' || word === '#retirado' ? 0 : 1)
})

test.each(silentOfFares)('a fare refused by %s opens no dialog', async (word) => {
  await openCheckout(word)
  const fare = injector.get(MarketcheckoutfareCubit)
  await fare.getMarketFare()
  tellFareRefusal(fare.state, merchant, { address: '', position: defaultPosition })
  await vi.advanceTimersByTimeAsync(1000)
  expect(router.top?.name).toBe('/market_checkout')
})
