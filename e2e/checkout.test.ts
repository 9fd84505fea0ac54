import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { AppEndpoints } from '../app/core/constanst/app_endpoints'
import type { Order } from '../backend/orders/order'
import { idOf } from '../backend/random'
import { hearsBackend, holdAnswer, openPhone, signIn } from './phone'
import { standIn } from './stand_in'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const heading = (page: Page, name: string) => page.getByRole('heading', { name })
const notes = (page: Page) => page.getByRole('textbox', { name: /^Indicaciones para/ })
const notesIn = (page: Page) =>
  notes(page).evaluateAll((fields) => fields.map((field) => (field as HTMLTextAreaElement).value))
const newOrder = 'POST /customer/order/v3/api/order/merchant'

/** Ana has put a burger into her cart, and has it brought to her saved home. */
async function openCheckout(): Promise<Page> {
  const page = await openCheckoutAnywhere()
  expect(await button(page, 'Pagar').isDisabled()).toBe(true)
  await chooseHome(page)
  return page
}

/** She is where no address of hers lies. */
async function openCheckoutAnywhere(): Promise<Page> {
  const page = await openPhone('about:blank')
  await signIn(page)
  await page.goto('/#/home')
  await page.getByText('Promociones de hoy').waitFor()
  await takeBurger(page)
  return page
}

async function chooseHome(page: Page) {
  await button(page, 'favoritos').tap()
  await page.getByText('Casa', { exact: true }).tap()
  await page.getByText('Cambiaste la dirección de entrega').waitFor()
}

/** From the link to a dish to the checkout. */
async function takeBurger(page: Page) {
  const corporate = idOf('brand burger-del-barrio')
  const burger = `/corporate/${corporate}/${idOf(`product ${corporate} Doble del barrio`)}/merchants`
  await page.evaluate((link) => window.device.links.receive(link), AppEndpoints.deeplinkBaseUrl + burger)
  await page.getByRole('radio', { name: 'Papas fritas' }).tap()
  await page.getByRole('checkbox', { name: 'De la casa' }).tap()
  await button(page, 'Agregar al carrito').tap()
  await button(page, /Carrito \(1\)/).tap()
  await button(page, 'Continuar').tap()
  await heading(page, 'Finaliza tu orden').waitFor()
}

async function pay(page: Page, noteToShop = '') {
  await page.getByPlaceholder('incluye cubiertos').fill(noteToShop)
  await button(page, 'Pagar').tap()
}

test('whoever has no card yet can add one, by a button that holds also large text', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  await standIn(page).answer('GET /customer/payment/v3/api/vault', { status: 200, body: [] })
  await page.goto('/#/home')
  await page.getByText('Promociones de hoy').waitFor()
  await takeBurger(page)
  await page.addStyleTag({ content: ':root { -webkit-text-size-adjust: 130% !important }' })
  expect((await button(page, 'Agregar tarjeta').boundingBox())!.height).toBe(40)
  await button(page, 'Agregar tarjeta').tap()
  await page.getByRole('dialog', { name: 'Agrega una tarjeta' }).waitFor()
})

test('a cart becomes one order, by the card and at the price that the customer saw, whatever they touch meanwhile', async () => {
  const page = await openCheckout()
  await page.getByRole('radio', { name: /2093/ }).tap()
  await pay(page, '#fondos')
  const sheet = page.getByRole('dialog', { name: 'Método de pago' })
  await sheet.getByText('No pudimos cobrar tu orden').waitFor()
  await sheet.getByRole('button', { name: 'Cerrar' }).tap()

  await standIn(page).answer(newOrder, { times: 1, delay: 1000 })
  await pay(page)
  await page.goBack()
  await page.touchscreen.tap(300, 870)
  await heading(page, 'Confirmando tu orden').waitFor()
  await page.getByText('**** 2093').last().waitFor()
  const sent = await standIn(page).requests(newOrder)
  expect(sent).toHaveLength(2)
  const { total } = (sent[1]!.body as { additional_information: { total: number } }).additional_information
  await page
    .getByText(`$${total.toFixed(2)}`)
    .first()
    .waitFor()
  await page.goBack()
  await page.getByText('Promociones de hoy').waitFor()
  expect(await button(page, /Carrito \(/).count()).toBe(0)

  // Card and notes were for that order alone.
  await takeBurger(page)
  await page.getByRole('radio', { name: /4815/, checked: true }).waitFor()
  expect(await notesIn(page)).toEqual(['Llama al llegar, el timbre no funciona.', ''])
})

test('who turns back from a new address finds the checkout as it was, as does who comes back after a refusal or later', async () => {
  const page = await openCheckout()
  const typed = ['Portón azul', 'Soy alérgica al maní #minimo']
  for (const [index, text] of typed.entries()) await notes(page).nth(index).fill(text)
  await button(page, 'Pagar').tap()
  await button(page, 'Volver al carrito').tap()
  await button(page, 'Continuar').tap()
  await heading(page, 'Finaliza tu orden').waitFor()
  expect(await notesIn(page)).toEqual(typed)

  await button(page, 'Editar Dirección de entrega').tap()
  await button(page, 'Elegir en el mapa').tap()
  const deliver = await holdAnswer(page, '**/place/nearbysearch/*')
  await button(page, 'Confirmar').tap()
  await button(page, 'Atrás').tap()
  await heading(page, 'Finaliza tu orden').waitFor()
  await deliver()
  await page.waitForTimeout(500)
  await heading(page, 'Finaliza tu orden').waitFor()
  await page.getByText(/^PH Bahía Azul/).waitFor()

  await page.reload()
  await button(page, /Carrito \(1\)/).tap()
  await button(page, 'Continuar').tap()
  await chooseHome(page)
  expect(await notesIn(page)).toEqual(typed)
})

test('a note to the courier stays while the details of the address are completed', async () => {
  const page = await openCheckoutAnywhere()
  await notes(page).first().fill('Portón azul')
  await button(page, 'completa los detalles').tap()
  for (const [name, text] of Object.entries({ 'Ponle un nombre': 'Abuela', Edificio: 'Casa 7', 'Punto de': 'Parque' }))
    await page.getByRole('textbox', { name }).fill(text)
  await button(page, 'Agregar').tap()
  await page.getByText(/^Casa 7/).waitFor()
  expect(await notesIn(page)).toEqual(['Portón azul', ''])
})

test('a long note that is being corrected stays in sight beside another long one', async () => {
  const page = await openCheckout()
  for (const note of await notes(page).all()) await note.fill('Otra línea\n'.repeat(9))
  await page.evaluate(() => window.device.keyboard.set(470))
  await notes(page).first().tap()
  // The page moves a little later, and once more.
  await page.waitForTimeout(1800)
  const note = await notes(page).first().boundingBox()
  expect(note!.y).toBeGreaterThan(35)
})

test('whoever pays again after the phone has ended the app first hears that there may be an order', async () => {
  const ended = await openCheckout()
  await ended.route('**/order/merchant', () => {})
  const sent = ended.waitForRequest('**/order/merchant')
  await pay(ended)
  await sent
  const page = await ended.context().newPage()
  // A page that is merely left still hears that its request has failed.
  await ended.goto('chrome://crash').catch(() => {})

  await page.goto('/#/home')
  await button(page, /Carrito \(1\)/).tap()
  await button(page, 'Continuar').tap()
  await chooseHome(page)
  await pay(page)
  await button(page, 'Ver mis órdenes').tap()
  await page.goBack()
  await pay(page)
  await heading(page, 'Confirmando tu orden').waitFor()
})

test('whoever goes on tapping "Pagar" orders once, and hears why that was refused', async () => {
  const page = await openCheckout()
  await page.getByPlaceholder('incluye cubiertos').fill('#cerrado')
  const { x, y } = (await button(page, 'Pagar').boundingBox())!
  const message = heading(page, 'El comercio está cerrado')
  while (!(await message.isVisible())) await page.touchscreen.tap(x + 50, y + 20)
  expect(await standIn(page).requests(newOrder)).toHaveLength(1)
})

test('a new price can be paid only once it can have been read, and is in sight then', async () => {
  const page = await openCheckout()
  await button(page, 'Editar Dirección de entrega').tap()
  await button(page, /^Trabajo/).tap()
  const isLocked = await page.waitForFunction(() => {
    const { innerText } = document.body
    const isPriced = innerText.includes('Torre Central') && /Total\s+\$/.test(innerText)
    const pay = [...document.querySelectorAll('button')].find(({ textContent }) => textContent === 'Pagar')
    return isPriced && `${pay?.disabled}`
  })
  expect(await isLocked.jsonValue()).toBe('true')

  // An hour later the customer comes back from another app.
  const fares = async () => (await standIn(page).requests('/marketplace-fare-estimate')).length
  const before = await fares()
  await page.evaluate(() => {
    const { now } = Date
    Date.now = () => now() + 3_600_000
    window.device.lifecycle.set('hidden')
    window.device.lifecycle.set('resumed')
  })
  await expect.poll(fares).toBe(before + 1)
  const total = page.getByText('Total', { exact: true })
  await total.waitFor()

  await pay(page, '#precios')
  const update = button(page, 'Actualizar')
  await update.waitFor()
  const topOfTotal = async () => (await total.boundingBox())?.y
  expect(await topOfTotal()).toBeLessThan(0)
  await update.tap()
  await expect.poll(topOfTotal).toBeGreaterThan(0)
  await pay(page)
  await heading(page, 'Confirmando tu orden').waitFor()
})

test('whoever hears that something has sold out finds it marked in the cart, and how to go on in sight', async () => {
  const page = await openCheckout()
  // On a phone this low the cart is a long one, which is left at its end.
  await page.setViewportSize({ width: 360, height: 300 })
  await button(page, 'Atrás').first().tap()
  await button(page, 'Continuar').tap()
  await pay(page, '#sin-plato')
  await page.getByRole('dialog', { name: 'Algo se agotó' }).getByRole('button', { name: 'Entendido' }).tap()
  await page.getByText('No disponible').waitFor()
  expect((await page.getByText('Algunos productos ya no están disponibles').boundingBox())!.y).toBeGreaterThan(0)
  await button(page, 'Quitar todos').tap()
  await page.getByText('Quitamos lo que ya no estaba disponible').waitFor()
})

test("an order is paid on Yappy's page, which keeps the cart until then", async () => {
  const page = await openCheckout()
  const payWithYappy = async (noteToShop: string) => {
    await page.getByRole('radio', { name: 'Yappy' }).tap()
    await pay(page, noteToShop)
    await button(page, 'Continuar').tap()
  }
  const bank = page.frameLocator('iframe[title="Yappy"]')
  await payWithYappy('')
  await bank.getByRole('button', { name: 'Cancelar el pago' }).tap()
  await heading(page, 'Finaliza tu orden').waitFor()

  // Yappy's page does not lead on by itself.
  const answer = '**/stand-in/yappy/*'
  await page.route(answer, (route) => (route.request().method() === 'POST' ? route.abort() : route.fallback()))
  const created = page.waitForResponse('**/order/merchant')
  await payWithYappy('')
  await bank.getByRole('button', { name: 'Cancelar el pago' }).waitFor()
  await standIn(page).moveOrder((await (await created).json()) as Order, 'cancelled')
  await page.getByRole('dialog', { name: 'Orden cancelada' }).getByRole('button').first().tap()
  await heading(page, 'Finaliza tu orden').waitFor()
  await page.unroute(answer)

  await payWithYappy('#yappy-no-abre')
  await page.getByText('No pudimos abrir Yappy').waitFor()
  await button(page, 'Volver a mi orden').tap()
  await heading(page, 'Finaliza tu orden').waitFor()

  // That one may still be paid.
  await payWithYappy('')
  await page.getByRole('dialog', { name: 'Ya hiciste esta orden' }).getByRole('button', { name: 'Pedir' }).tap()
  await heading(page, 'Confirmando tu orden').waitFor()
})

test('whoever comes back after the phone has ended the app finds what they have paid among their orders, not in the cart', async () => {
  const page = await openCheckout()
  const cart = button(page, /Carrito \(1\)/)
  const orders = page
    .getByRole('region', { name: 'Órdenes en curso' })
    .getByRole('button', { name: /Burger del Barrio/ })
  await page.getByRole('radio', { name: 'Yappy' }).tap()
  const created = page.waitForResponse('**/order/merchant')
  await pay(page)
  await button(page, 'Continuar').tap()
  const order = (await (await created).json()) as Order
  await page.frameLocator('iframe[title="Yappy"]').getByRole('button', { name: 'Cancelar el pago' }).waitFor()
  await page.goto('/#/home')
  const hears = hearsBackend(page)
  await page.reload()
  await hears
  await orders.waitFor()
  await cart.waitFor()
  await standIn(page).moveOrder(order)
  await cart.waitFor({ state: 'detached' })

  await takeBurger(page)
  await chooseHome(page)
  await pay(page)
  const again = button(page, 'Pedir otra vez')
  await again.waitFor()
  await holdAnswer(page, '**/order/merchant')
  await again.tap()
  await expect.poll(() => standIn(page).requests(newOrder)).toHaveLength(3)
  await page.goto('/#/home')
  await page.reload()
  await expect.poll(() => orders.count()).toBe(2)
  await cart.waitFor({ state: 'detached' })
})

test('a debt that came up at the checkout can be paid from there, and until then no card pays in place of Yappy unsaid', async () => {
  const page = await openCheckout()
  await page.getByRole('radio', { name: 'Yappy' }).tap()
  await standIn(page).answer('GET /customer/auth/v3/api/customer-user/debt', { status: 200, body: { user_debt: 12.5 } })
  await pay(page, '#deuda')
  await button(page, 'Continuar').tap()
  await button(page, 'Pagar ahora').tap()
  await button(page, 'Usar otra tarjeta').waitFor()
  await page.goBack()
  await page.getByText('No podemos cobrar con Yappy').waitFor()
})

test('an answer that gets lost is no refusal: the customer is sent to their orders before paying again', async () => {
  const page = await openCheckout()
  await pay(page, '#perdida')
  await page.getByText('búscala entre tus órdenes').waitFor()
  await button(page, 'Ver mis órdenes').tap()
  await button(page, /Burger del Barrio #.*Confirmando tu orden/).waitFor()
  await page.goBack()
  await pay(page)
  await page.getByRole('dialog', { name: 'Ya hiciste esta orden' }).getByRole('button', { name: 'No, gracias' }).tap()
  expect(await standIn(page).requests(newOrder)).toHaveLength(2)
  for (const name of ['Finaliza tu orden', 'Tu carrito', 'Hamburguesas']) {
    await heading(page, name).first().waitFor()
    await button(page, 'Atrás').first().tap()
  }
  await heading(page, 'Restaurantes').waitFor()
  await button(page, /Carrito \(/).waitFor({ state: 'detached' })
})
