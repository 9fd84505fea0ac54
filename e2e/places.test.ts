import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { holdAnswer, openPhone, playLocation, putFinger, signIn } from './phone'
import { standIn } from './stand_in'

/** The button in home's header that names the place to deliver to. */
const deliveryPlace = (page: Page, address: string) => page.getByRole('button', { name: address })
const search = (page: Page) => page.getByPlaceholder('Busca una calle o un lugar')

const stored = (page: Page, key: string) =>
  page.evaluate((key) => JSON.parse(localStorage.getItem(`preferences.${key}`) ?? 'null'), key)

test('the app delivers to where the customer is', async () => {
  const page = await openPhone('#/home')
  await deliveryPlace(page, 'Calle 50').waitFor()
})

test('shops are there also while no address can be found, and it comes by itself', async () => {
  const page = await openPhone('about:blank')
  await standIn(page).answer('maps/api/geocode', { times: 2, status: 500 })
  await page.goto('#/home')
  await deliveryPlace(page, 'Elige tu dirección').waitFor()
  await page.getByText('Promociones de hoy').waitFor()
  await deliveryPlace(page, 'Calle 50').waitFor()
})

/** The customer allows in the phone's settings what was missing, and comes back. */
async function allow(page: Page, settings: 'app' | 'location') {
  await page.waitForFunction((opened) => window.device.location.opened.includes(opened), settings)
  await page.evaluate(() => {
    window.device.location.play({ isServiceEnabled: true, permission: 'granted' })
    window.device.lifecycle.set('hidden')
    window.device.lifecycle.set('resumed')
  })
}

test.each([
  { why: 'refused', played: { permission: 'notAsked', answer: 'refused' }, settings: 'app' },
  { why: 'refused for good', played: { permission: 'refusedForGood' }, settings: 'app' },
  { why: 'off', played: { isServiceEnabled: false, lastKnownPosition: null }, settings: 'location' },
] as const)('while the position is $why, the app leads to the settings', async ({ played, settings }) => {
  const page = await openPhone('about:blank')
  await playLocation(page, played)
  await page.goto('#/home')
  await page.getByRole('button', { name: 'Elegir dirección' }).tap()
  await page.getByRole('button', { name: 'Usar mi ubicación actual' }).tap()
  await allow(page, settings)
  await deliveryPlace(page, 'Calle 50').waitFor()
})

test('whoever refuses the position can search a place, and use the position for an address later', async () => {
  const page = await openPhone('about:blank')
  await playLocation(page, { permission: 'refusedForGood' })
  await signIn(page)
  await page.goto('#/home')
  await page.getByRole('button', { name: 'Elegir dirección' }).tap()
  await search(page).fill('multicentro')
  await page.getByRole('button', { name: /^Multicentro/ }).tap()
  await deliveryPlace(page, 'Multicentro, Avenida').waitFor()

  await page.goto('#/profile/favorite_locations')
  await page.reload()
  await page.getByRole('button', { name: 'Agregar una dirección' }).tap()
  await page.getByRole('button', { name: 'Usar mi ubicación actual' }).tap()
  await allow(page, 'app')
  await page.getByRole('heading', { name: 'Guarda esta dirección' }).waitFor()
  await page.getByRole('button', { name: 'Calle 50' }).waitFor()
})

test('only the latest search counts, and what is chosen is where the app delivers', async () => {
  const page = await openPhone('#/home')
  await deliveryPlace(page, 'Calle 50').tap()
  const deliver = await holdAnswer(page, '**/place/textsearch/*')
  const isAsked = page.waitForRequest('**/place/textsearch/*')
  await search(page).fill('albrook')
  await isAsked
  await search(page).fill('parque')
  const park = page.getByRole('button', { name: /^Parque Recreativo Omar/ })
  await park.waitFor()
  await deliver()
  expect(await park.isVisible()).toBe(true)
  // What other words may replace can't be tapped any more.
  await search(page).fill('parque omar')
  expect(await park.count()).toBe(0)
  await park.tap()
  await deliveryPlace(page, 'Parque Recreativo Omar').waitFor()
  expect(await stored(page, 'latitude')).toBe(8.9962)
  expect(await stored(page, 'address')).toContain('Parque Recreativo Omar')
  const searched = await standIn(page).requests('place/textsearch')
  expect(searched.map(({ query, headers }) => [query['query'], headers['authorization']])).toEqual([
    ['albrook', undefined],
    ['parque', undefined],
    ['parque omar', undefined],
  ])
})

test('the lower end of the pin is the place', async () => {
  const page = await openPhone('#/home')
  await deliveryPlace(page, 'Calle 50').tap()
  await page.getByRole('button', { name: 'Elegir en el mapa' }).tap()
  const map = page.getByRole('application', { name: 'Mapa' })
  await map.locator('canvas').first().waitFor()
  const box = (await map.boundingBox())!
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2]
  const pin = (await page.locator('[style*="mask-image"][style*="height: 40px"]').boundingBox())!
  expect(pin.x + pin.width / 2).toBeCloseTo(x, 0)
  expect(pin.y + pin.height).toBeCloseTo(y, 0)

  // A finger moves what lies 100 to the right and 60 below the pin under it.
  // A drag begins with the first movement, here one of four pixels.
  const finger = await putFinger(page, x + 124, y + 82)
  for (let step = 0; step <= 10; step++) await finger.move(x + 120 - 10 * step, y + 80 - 6 * step)
  await page.waitForTimeout(200)
  await finger.lift()
  await page.getByRole('button', { name: 'Confirmar' }).tap()
  await page.getByRole('button', { name: 'Tu cuenta' }).waitFor()

  const pixel = 360 / (256 * 2 ** 18)
  expect(await stored(page, 'longitude')).toBeCloseTo(-79.5199 + 100 * pixel, 5)
  expect(await stored(page, 'latitude')).toBeCloseTo(8.9824 - 60 * pixel * Math.cos((8.98 * Math.PI) / 180), 5)
})

test('who turns back from the map has chosen nothing', async () => {
  const page = await openPhone('#/home')
  await deliveryPlace(page, 'Calle 50').tap()
  await page.getByRole('button', { name: 'Elegir en el mapa' }).tap()
  const map = page.getByRole('application', { name: 'Mapa' })
  await map.focus()
  for (let i = 0; i < 5; i++) await map.press('ArrowUp')
  const deliver = await holdAnswer(page, '**/place/nearbysearch/*')
  await page.getByRole('button', { name: 'Confirmar' }).tap()
  await page.getByRole('button', { name: 'Atrás' }).tap()
  await page.getByRole('button', { name: 'Tu cuenta' }).waitFor()
  await deliver()
  expect(await stored(page, 'latitude')).toBe(8.9824)
})

test('a position that is found late opens nothing over the address that is being filled in', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  await page.goto('#/profile/favorite_locations')
  await page.getByRole('button', { name: 'Agregar una dirección' }).tap()
  await page.evaluate(() => {
    const { location } = window.device
    const find = location.getCurrentPosition.bind(location)
    const found = new Promise((resolve) => Object.assign(window, { resolve }))
    location.getCurrentPosition = () => found.then(find)
  })
  await page.getByRole('button', { name: 'Usar mi ubicación actual' }).tap()
  await page.getByRole('dialog').waitFor()
  await page.goBack()
  await search(page).fill('multicentro')
  await page.getByRole('button', { name: /^Multicentro/ }).tap()
  await page.getByLabel('Edificio, apartamento o casa').fill('Local 12')
  await page.evaluate(() => (window as unknown as { resolve(): void }).resolve())
  await page.waitForTimeout(1000)
  const building = page.getByLabel('Edificio, apartamento o casa')
  expect(await building.inputValue()).toBe('Local 12')
  // The text of the address is wider than the screen, the page is not.
  const { x, width } = (await building.boundingBox())!
  expect(x + width).toBeLessThan(400)
})

test('addresses that could not be loaded come by themselves, and with them that the customer is at home', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  await page.context().setGeolocation({ latitude: 8.9772, longitude: -79.5242 })
  const { answer } = standIn(page)
  await answer('GET /customer/address', { status: 500 })
  await page.goto('#/home')
  await page.getByText('Promociones de hoy').waitFor()
  await deliveryPlace(page, 'Calle Uruguay').tap()
  await page.getByRole('button', { name: 'Reintentar' }).waitFor()
  await answer('GET /customer/address', {})
  await page.getByRole('button', { name: /^Casa/ }).waitFor()
  await page.goBack()
  await page.getByRole('button', { name: 'Dirección de entrega Casa' }).waitFor()
})

test('a second home takes the place of the first only when the customer agrees and it is saved', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  await page.goto('#/profile/favorite_locations')
  await page.getByRole('button', { name: 'Agregar una dirección' }).tap()
  await search(page).fill('metromall')
  await page.getByRole('button', { name: /^Metromall/ }).tap()
  const save = page.getByRole('button', { name: 'Agregar' })
  await page.getByRole('radio', { name: 'Casa' }).tap()
  await page.getByLabel('Edificio, apartamento o casa').fill('Local 7')
  expect(await save.isDisabled()).toBe(true)
  await page.getByLabel('Punto de referencia').fill('Entrada sur')

  await save.tap()
  await page.getByRole('dialog', { name: 'Ya tienes “Casa”' }).getByRole('button', { name: 'No' }).tap()
  await standIn(page).answer('PATCH /customer/address', { times: 1, status: 500 })
  const replace = async () => {
    await save.tap()
    await page.getByRole('dialog', { name: 'Ya tienes “Casa”' }).getByRole('button', { name: 'Sí' }).tap()
  }
  await replace()
  await page.getByRole('dialog', { name: 'Algo salió mal' }).getByRole('button', { name: 'Entendido' }).tap()
  await replace()
  await page.getByText('Dirección guardada').waitFor()
  await page.getByRole('button', { name: /^Casa Local 7, Metromall/ }).waitFor()
  await page.getByRole('button', { name: /^Trabajo/ }).waitFor()
  expect(await page.getByText('PH Bahía Azul').count()).toBe(0)
})

test('an address goes only when the backend has deleted it', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  await page.goto('#/profile/favorite_locations')
  const work = page.getByRole('button', { name: /^Trabajo/ })
  const remove = async () => {
    await work.tap()
    await page.getByRole('button', { name: 'Quitar' }).tap()
    await page.getByRole('button', { name: 'Sí' }).tap()
  }
  await work.waitFor()
  await standIn(page).answer('DELETE /customer/address', { times: 1, status: 500 })
  await remove()
  await page.getByRole('dialog', { name: 'Algo salió mal' }).getByRole('button', { name: 'Entendido' }).tap()
  await remove()
  await page.getByText('Dirección eliminada').waitFor()
  expect(await work.count()).toBe(0)
})

test('whoever leaves an address before it is saved hears that the connection kept it from being changed', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  await page.goto('#/profile/favorite_locations')
  await page.getByRole('button', { name: /^Trabajo/ }).tap()
  await page.getByRole('button', { name: 'Editar' }).tap()
  await page.getByLabel('Punto de referencia').fill('Entrada sur')
  let fail = () => {}
  await page.route('**/customer-addresses/*', (route) => void (fail = () => void route.abort()))
  const asked = page.waitForRequest('**/customer-addresses/*')
  await page.getByRole('button', { name: 'Guardar' }).tap()
  await asked
  await page.goBack()
  await page.getByRole('heading', { name: 'Tus direcciones' }).waitFor()
  fail()
  await page.getByRole('dialog', { name: 'Algo salió mal' }).getByText('Revisa tu conexión').waitFor()
})
