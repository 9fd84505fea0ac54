import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { AppEndpoints } from '../app/core/constanst/app_endpoints'
import type { Order } from '../backend/orders/order'
import { idOf } from '../backend/random'
import { openPhone, signIn } from './phone'
import { standIn } from './stand_in'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const instructions = (page: Page) => page.getByRole('textbox').and(page.getByPlaceholder('Por ejemplo: pregunta'))

async function complete(page: Page, text: string) {
  await instructions(page).fill(text)
  await button(page, 'Continuar').tap()
}

async function find(page: Page, name: string) {
  await button(page, /^Busca un punto/).tap()
  await page.getByRole('search').getByRole('textbox').fill(name)
  // Until then, the customer's own places show.
  await page.getByRole('heading', { name: 'Resultados' }).waitFor()
  await button(page, new RegExp(`^${name}`)).tap()
}

test('a route of four stops, each found in another way, keeps what belongs to each', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  await page.goto('#/home')
  await button(page, 'Lo que quieras').tap()

  // Under the pin, where the app delivers
  await button(page, 'Fijar punto').tap()
  await complete(page, 'Recoge las llaves')
  // By its name
  await find(page, 'Catedral')
  await complete(page, 'Deja el sobre')
  // Out of reach: the way back leads to the stops, from which this one can go again.
  await button(page, 'Agregar punto').tap()
  await standIn(page).answer('verify_positions', { times: 1, status: 400 })
  await find(page, 'Multicentro')
  await page.getByText('Todavía no llegamos a este punto').waitFor()
  await page.goBack()
  await button(page, /^Quitar Multicentro/).tap()
  await page.getByRole('dialog').getByRole('button', { name: 'Quitar' }).tap()
  // Where the customer has been before
  await button(page, 'Agregar punto').tap()
  await button(page, 'Busca un punto C').tap()
  await button(page, /^Parque/).tap()
  await complete(page, 'Compra flores')
  // Among the saved addresses, whose instructions come along
  await button(page, 'Agregar punto').tap()
  await button(page, 'Busca un punto D').tap()
  await button(page, /^Casa/).tap()
  await expect.poll(() => instructions(page).inputValue()).toContain('el timbre no funciona')
  await button(page, 'Continuar').tap()

  // In the best order, the letters follow the way; the route itself stays as it was built.
  await button(page, 'Confirmar puntos').tap()
  await page.getByText('Km').waitFor()
  await page.getByRole('switch', { name: 'Optimizar ruta' }).tap()
  const pins = button(page, /^Punto [A-D]:/)
  const order = () => pins.getByRole('img').evaluateAll((all: HTMLImageElement[]) => all.map(({ alt }) => alt))
  const inOrder = ['A: Calle 50', 'B: PH Bahía Azul', 'C: Catedral Metropolitana', 'D: Parque Recreativo Omar']
  await expect.poll(order).toEqual(expect.arrayContaining(inOrder.map((stop) => expect.stringContaining(stop))))

  await button(page, /^Punto D/).tap()
  await button(page, /^Parque/).tap()
  await complete(page, 'Compra rosas')

  await button(page, 'Confirmar puntos').waitFor()
  const stops = await page.getByRole('paragraph').filter({ hasText: 'Panamá' }).allInnerTexts()
  expect(stops.map((stop) => stop.split(',')[0])).toEqual([
    'Calle 50',
    'Catedral Metropolitana',
    'Parque Recreativo Omar',
    'PH Bahía Azul',
  ])
  const written = ['Recoge las llaves', 'Deja el sobre', 'Compra rosas', 'Llama al llegar, el timbre no funciona.']
  for (const [index, text] of written.entries()) {
    await button(page, 'Editar').nth(index).tap()
    await expect.poll(() => instructions(page).inputValue()).toBe(text)
    await page.goBack()
    await button(page, 'Confirmar puntos').waitFor()
  }

  await page.getByRole('switch', { name: 'Ida y vuelta' }).tap()
  await button(page, 'Editar').first().tap()
  await complete(page, 'Recoge las llaves y el sobre')
  await page.getByText('Tu ruta quedó solo de ida').waitFor()
})

test('what was written for a stop stays when one of the saved addresses becomes its place', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  await page.goto('#/home')
  await button(page, 'Lo que quieras').tap()
  await button(page, 'Fijar punto').tap()
  const moveTo = async (name: RegExp, address: RegExp) => {
    await button(page, 'Borrar texto').tap()
    await button(page, name).tap()
    await button(page, address).waitFor()
  }
  await moveTo(/^Casa/, /^PH Bahía Azul/)
  expect(await instructions(page).inputValue()).toContain('el timbre no funciona')
  await instructions(page).fill('Recoge las llaves')
  await moveTo(/^Trabajo/, /^Torre Central/)
  await moveTo(/^Casa/, /^PH Bahía Azul/)
  expect(await instructions(page).inputValue()).toBe('Recoge las llaves')
})

test('an errand survives the end of the app, but not once it is among the orders', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  await page.goto('#/home')
  await button(page, 'Lo que quieras').tap()
  await find(page, 'Multicentro')
  await complete(page, 'Recoge un sobre #perdida')
  await find(page, 'Catedral')
  await instructions(page).fill('Déjalo ahí')
  const restart = async () => {
    await page.goto('#/home')
    await page.reload()
  }
  await restart()
  await button(page, 'Lo que quieras').tap()
  await button(page, 'Editar').nth(1).tap()
  await button(page, 'Continuar').tap()
  await button(page, 'Confirmar puntos').tap()
  await button(page, 'Continuar').tap()
  await page.getByRole('radio', { name: /^Moto/ }).waitFor()
  await button(page, 'Continuar').tap()
  await button(page, 'Pagar').tap()
  await page.getByText('No sabemos si tu orden se creó').waitFor()
  await restart()
  await page.getByRole('region', { name: 'Órdenes en curso' }).waitFor()
  await expect.poll(() => page.evaluate(() => localStorage.getItem('preferences.errand'))).toBe('""')
  await button(page, /^Lo que quieras$/).tap()
  await button(page, 'Fijar punto').waitFor()
})

test('an errand over four stops, by car and with photos, is what was asked for until the last door', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  await page.goto('#/home')
  await button(page, 'Lo que quieras').tap()
  for (const [index, name] of ['Multicentro', 'Catedral', 'Parque Recreativo', 'Plaza de Francia'].entries()) {
    if (index > 1) await button(page, 'Agregar punto').tap()
    await find(page, name)
    await complete(page, `Tarea ${index + 1}`)
  }
  await button(page, 'Confirmar puntos').tap()
  await page.getByText('Km').waitFor()
  await page.getByRole('switch', { name: 'Optimizar ruta' }).tap()
  await button(page, /^Punto B: Parque/).waitFor()
  await button(page, 'Continuar').tap()

  const car = page.getByRole('radio', { name: /^Carro/ })
  await car.tap()
  const price = /\d+\.\d\d/.exec((await car.textContent())!)![0]
  const addPhotos = async (...files: string[]) => {
    await button(page, 'Agregar fotos').tap()
    const chooser = page.waitForEvent('filechooser')
    await button(page, 'Elegir de la galería').tap()
    await (await chooser).setFiles(files)
    await expect.poll(() => button(page, 'Quitar').count()).toBe(files.length)
  }
  // Large text leaves the button's sign within its edge.
  const add = button(page, 'Agregar fotos')
  await add.evaluate((it) => (it.style.fontSize = '17px'))
  expect((await add.locator('span').boundingBox())!.x - (await add.boundingBox())!.x).toBeGreaterThan(5)
  await addPhotos('index.html')
  await page.getByText('No pudimos usar esa imagen').waitFor()
  await button(page, 'Quitar').tap()
  await addPhotos('assets/images/location.png', 'e2e/fixtures/parcel.heic')
  expect(await page.getByText('No pudimos usar esa imagen').count()).toBe(0)
  await button(page, 'Continuar').tap()

  const total = (amount: string) =>
    page
      .getByText(new RegExp(`^Total.*${amount}$`))
      .last()
      .waitFor()
  await total(price)
  const created = page.waitForResponse('**/order/courier')
  await button(page, 'Pagar').tap()
  const order = (await (await created).json()) as Order

  const stage = (name: string) => page.getByRole('heading', { name }).waitFor()
  await stage('Confirmando tu orden')
  await total(price)
  const doors = button(page, /Tarea \d/)
  const told = (await doors.allTextContents()).map((text) =>
    /^([A-D])\W*(\w+).*(Tarea \d)/.exec(text)?.slice(1).join(' '),
  )
  expect(told).toEqual(['A Multicentro Tarea 1', 'B Parque Tarea 3', 'C Catedral Tarea 2', 'D Plaza Tarea 4'])
  const photos = button(page, 'Fotos de referencia').getByRole('img')
  await expect
    .poll(() => photos.evaluateAll((all: HTMLImageElement[]) => all.map((photo) => photo.naturalWidth)))
    .toEqual([512, 512])

  const { moveOrder } = standIn(page)
  await moveOrder(order, 'accepted')
  await stage('Orden confirmada')
  await moveOrder(order, 'assigned')
  await button(page, 'Detalles de la orden').waitFor()
  await stage('Orden confirmada')
  await moveOrder(order, 'dispatched')
  await stage('Tu orden va en camino')
  for (const _door of told.slice(1)) await moveOrder(order)
  await stage('Orden entregada')
  await button(page, 'Repetir orden').tap()
  await button(page, /^Punto D/).waitFor()
})

test('the marked card pays, whatever was chosen in a shop, and what came of it is told wherever a link has led', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  // When she last ordered, her company still paid. Now a card of hers does, but never unsaid.
  await page.addInitScript(() => {
    for (const choice of ['selectCorporate', 'marketSelectCorporate']) localStorage[`preferences.${choice}`] = 'true'
  })
  const readLoss = async () => {
    const card = page.getByRole('dialog').filter({ hasText: 'Tu cuenta corporativa está desactivada' })
    await card.getByRole('button', { name: 'Volver' }).tap()
    await card.waitFor({ state: 'detached' })
  }
  await page.goto('#/home')
  await page.getByText('Promociones de hoy').waitFor()
  const open = (path: string) =>
    page.evaluate((link) => window.device.links.receive(link), AppEndpoints.deeplinkBaseUrl + path)
  const brand = idOf('brand burger-del-barrio')
  await open(`/corporate/${brand}/${idOf(`product ${brand} Doble del barrio`)}/merchants`)
  await page.getByRole('radio', { name: 'Papas fritas' }).tap()
  await page.getByRole('checkbox', { name: 'De la casa' }).tap()
  await button(page, 'Agregar al carrito').tap()
  await button(page, /Carrito \(1\)/).tap()
  await button(page, 'Continuar').tap()
  await readLoss()
  await page.getByRole('radio', { name: 'Yappy' }).tap()
  await open('')

  await button(page, 'Lo que quieras').tap()
  await find(page, 'Multicentro')
  await instructions(page).fill('Recoge un sobre #fondos')
  await open('')
  await button(page, 'Lo que quieras').tap()
  await button(page, 'Editar').tap()
  await button(page, 'Continuar').tap()
  await find(page, 'Catedral')
  await complete(page, 'Déjalo ahí')
  await button(page, 'Confirmar puntos').tap()
  await button(page, 'Continuar').tap()
  await readLoss()
  await page.getByRole('radio', { name: /^Moto/ }).waitFor()
  // When the price comes into sight, nobody can have read it yet.
  const isLocked = page.waitForFunction(() => {
    const pay = [...document.querySelectorAll('button')].find(({ textContent }) => textContent === 'Pagar')
    return pay && `${pay.disabled}`
  })
  await button(page, 'Continuar').tap()
  expect(await (await isLocked).jsonValue()).toBe('true')
  await page.getByRole('radio', { name: /4815/, checked: true }).waitFor()

  await standIn(page).answer('POST /customer/order/v2/api/order/courier', { times: 1, delay: 3000 })
  await button(page, 'Pagar').tap()
  await open(`/banner/merchant/detail/b1`)
  const sheet = page.getByRole('dialog', { name: 'Método de pago' })
  await sheet.getByText('No pudimos cobrar tu orden').waitFor()
  await sheet.getByRole('radio', { name: /4815/, checked: true }).waitFor()
})
