import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { AppEndpoints } from '../app/core/constanst/app_endpoints'
import { idOf } from '../backend/random'
import { holdAnswer, openPhone, playLocation, signIn } from './phone'
import { standIn } from './stand_in'

const web = AppEndpoints.deeplinkBaseUrl
const restaurants = '60083dca46a6e1d29a55f6ac'
const pizza = idOf('category restaurant pizza')

const open = (page: Page, path: string) =>
  page.evaluate((link) => window.device.links.receive(link), path.startsWith('http') ? path : web + path)

/** Notices go by themselves: whoever opens a link first and looks then may come too late. */
const readNotice = (page: Page, path: string, text: string) =>
  Promise.all([page.getByText(text).waitFor(), open(page, path)])

const isChosen = (page: Page, chip: string) =>
  page.getByRole('button', { name: chip, exact: true, pressed: true }).waitFor()

test('links open their pages over home, whatever was open before', async () => {
  const page = await openPhone('#/home')
  await page.getByText('Promociones de hoy').waitFor()

  await open(page, `/corporate/merchant/${idOf('brand burger-del-barrio')}`)
  await page.getByRole('heading', { name: 'Burger del Barrio' }).waitFor()

  await open(page, `/merchant/detail/${idOf('shop nonna-lia 0')}`)
  await page.getByRole('heading', { name: 'Nonna Lía', exact: true }).waitFor()

  const far = `/merchant/detail/${idOf('shop fiesta-caribe 0')}`
  await readNotice(page, far, 'Ese comercio está cerrado o no llega a tu dirección')
  await page.getByRole('heading', { name: 'Fiesta Caribe' }).waitFor()

  await open(page, `/merchant/${restaurants}/${pizza}`)
  await isChosen(page, 'Pizza')
  await page.getByText('Horno 27', { exact: true }).waitFor()

  await open(page, `/merchant/${restaurants}/all`)
  await isChosen(page, 'Todos')

  await open(page, '/merchant/6543b9446a08670cee23655e/all')
  await page.getByRole('heading', { name: 'Promociones' }).waitFor()

  await open(page, web)
  await page.getByRole('tab', { name: 'Inicio', selected: true }).waitFor()
})

test('a link closes what is open only if it opens something', async () => {
  const page = await openPhone('#/home')
  await page.getByText('Promociones de hoy').waitFor()
  await page.getByRole('button', { name: 'Tu cuenta' }).tap()
  const number = page.getByLabel('Escribe tu número')
  await number.fill('61234567')
  for (const link of ['x', 'https://evil.example/help', `${web}/help`]) await open(page, link)
  const notice = page.getByRole('dialog', { name: 'No pudimos abrir el enlace' })
  await Promise.all([notice.getByRole('button').tap(), open(page, `/merchant/detail/${idOf('nobody')}`)])
  expect(await number.inputValue()).toBe('61234567')

  await open(page, web)
  await number.waitFor({ state: 'detached' })
})

test('links open also while no address can be found', async () => {
  const page = await openPhone('about:blank')
  await standIn(page).answer('maps/api/geocode', { status: 500 })
  await page.goto('#/home')
  await page.getByRole('button', { name: 'Elige tu dirección' }).waitFor()
  await open(page, `/merchant/detail/${idOf('shop nonna-lia 0')}`)
  await page.getByRole('heading', { name: 'Nonna Lía', exact: true }).waitFor()
  await open(page, `/merchant/${restaurants}/${pizza}`)
  await isChosen(page, 'Pizza')
  // The row of categories glides there.
  const rightEdge = async () => {
    const { x, width } = (await page.getByRole('button', { name: 'Pizza', exact: true }).boundingBox())!
    return x + width
  }
  await expect.poll(rightEdge).toBeLessThan(412)
})

test('what a link has found out about one shop is not said of another', async () => {
  const page = await openPhone('#/home')
  await page.getByText('Promociones de hoy').waitFor()
  const notice = page.getByText('Ese comercio está cerrado o no llega a tu dirección')
  await open(page, `/merchant/detail/${idOf('shop fiesta-caribe 0')}`)
  // Before the page has had time to say anything.
  await page.evaluate(async () => {
    const back = () => document.querySelector<HTMLElement>('[aria-label="Atrás"]')
    while (!back()) await new Promise(requestAnimationFrame)
    back()!.click()
  })
  await page.getByRole('tab', { name: 'Restaurantes' }).tap()
  await page.getByRole('tabpanel', { name: 'Restaurantes' }).getByText('min').first().tap()
  await page.getByRole('heading', { level: 1 }).waitFor()
  await page.waitForTimeout(2000)
  expect(await notice.count()).toBe(0)
})

/** What all shops of a brand have in common in a product. */
const item = (brand: string, product: string) =>
  `/corporate/${idOf(`brand ${brand}`)}/${idOf(`product ${idOf(`brand ${brand}`)} ${product}`)}/merchants`

test('the link of an item opens the item, or the merchants nearby that have it, also in its short form', async () => {
  const page = await openPhone('#/home')
  await page.getByText('Promociones de hoy').waitFor()

  const answer = await page.request.post(AppEndpoints.urlShortener, {
    headers: { authorization: `Bearer ${AppEndpoints.socketJWToken}` },
    data: { url: web + item('burger-del-barrio', 'Perro caliente') },
  })
  const { short_url } = (await answer.json()) as { short_url: string }
  const deliver = await holdAnswer(page, `${AppEndpoints.urlShortener}*`)
  await open(page, `${short_url}?utm_source=mail`)
  await page.getByRole('dialog', { name: 'Cargando' }).waitFor()
  await deliver()
  await page.getByRole('heading', { name: 'Perro caliente' }).waitFor()

  await open(page, item('nonna-lia', 'Pan de ajo'))
  await page.getByRole('heading', { name: 'Pan de ajo' }).waitFor()
  await page.getByRole('button', { name: 'Nonna Lía - Obarrio' }).tap()
  await page.getByRole('heading', { name: 'Detalle del producto' }).waitFor()

  await readNotice(page, item('fiesta-caribe', 'Oso de peluche'), 'Ese producto no está disponible en tu zona')
  await readNotice(page, item('nonna-lia', 'Piedras'), 'Ese producto ya no está disponible')
})

test('a tab of home that a link selects under an open page is not laid out there', async () => {
  const page = await openPhone('#/home')
  await page.getByText('Promociones de hoy').waitFor()
  await open(page, item('nonna-lia', 'Pan de ajo'))
  await page.getByRole('heading', { name: 'Pan de ajo' }).waitFor()
  // Chromium tells who has it done. What this test looks for is laid out for it, too, but by no script of the app.
  const causes: string[] = []
  page.on('console', (said) => {
    if (said.text().startsWith('Rendering was performed in a subtree hidden')) causes.push(said.location().url)
  })
  await readNotice(page, item('fiesta-caribe', 'Oso de peluche'), 'Ese producto no está disponible en tu zona')
  await page.locator('[aria-label=Compras] [aria-pressed=true]').waitFor({ state: 'attached' })
  expect(causes.filter((url) => url.includes('/assets/'))).toEqual([])
})

test('a link that leads nowhere says so for a moment', async () => {
  const page = await openPhone('#/home')
  const notice = page.getByRole('dialog', { name: 'No pudimos abrir el enlace' })
  await page.getByText('Promociones de hoy').waitFor()
  for (const path of [
    `/merchant/detail/${idOf('nobody')}`,
    '/merchant/nothing/all',
    'https://link.zuvi.example/gone',
  ]) {
    await Promise.all([notice.getByRole('button').tap(), open(page, path)])
    await notice.waitFor({ state: 'hidden' })
  }
  const unknown = `/merchant/${restaurants}/${idOf('no category')}`
  await readNotice(page, unknown, 'Esa categoría no está disponible en tu zona')
  await isChosen(page, 'Todos')
})

test('a link that lacks the place to deliver to opens when the customer comes back from the settings', async () => {
  const page = await openPhone('about:blank')
  await playLocation(page, { isServiceEnabled: false, lastKnownPosition: null })
  await page.goto('#/home')
  await page.getByRole('button', { name: 'Elegir dirección' }).waitFor()
  const visitSettings = async (isServiceEnabled: boolean) => {
    await open(page, item('burger-del-barrio', 'Perro caliente'))
    await page.waitForFunction(() => window.device.location.opened.pop())
    await page.evaluate((isServiceEnabled) => {
      window.device.location.play({ isServiceEnabled })
      window.device.lifecycle.set('hidden')
      window.device.lifecycle.set('resumed')
    }, isServiceEnabled)
  }
  await visitSettings(false)
  await page.getByText('Elige tu dirección y abre el enlace otra vez').waitFor()
  await visitSettings(true)
  await page.getByRole('heading', { name: 'Perro caliente' }).waitFor()
})

test('the link that starts the app opens once home stands, and that of a notification when it is tapped', async () => {
  const page = await openPhone('about:blank')
  await page.addInitScript(() => localStorage.setItem('preferences.isFirstTime', 'false'))
  await page.goto(`/?path=/merchant/${restaurants}/${pizza}`)
  await isChosen(page, 'Pizza')
  expect(await standIn(page).requests('merchants_by_query')).toHaveLength(1)

  const url = `${web}/banner/${idOf('advertisement noche-de-pizza')}`
  await page.evaluate((url) => window.device.pushMessages.tap({ url }), url)
  await page.getByRole('heading', { name: '25% menos en pizzas' }).waitFor()
})

test("the bank's link opens the order that was paid, also in an app that was ended meanwhile, and nobody else's", async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  const order = await standIn(page).placeOrder({ paid: 'yappy' })
  await page.addInitScript(() => localStorage.setItem('preferences.isFirstTime', 'false'))
  await page.goto(`/?path=/yappy/success/${order._id}`)
  await page.getByRole('heading', { name: 'Esperando tu pago' }).waitFor()

  const { _id } = await standIn(page).placeOrder({ phone: '+50764000000' })
  await open(page, `/yappy/success/${_id}`)
  const missing = page.getByText('No encontramos esta orden en tu cuenta')
  await missing.waitFor()
  await page.goBack()
  await missing.waitFor({ state: 'detached' })

  const data = JSON.stringify({ payload: { _id, type: 'pre-order', order_status: 'pending', api_version: 'v3' } })
  await page.evaluate((data) => window.device.pushMessages.tap({ data }), data)
  await missing.waitFor()
  await page.getByRole('heading', { name: 'Orden', exact: true }).waitFor({ timeout: 5000 })
})
