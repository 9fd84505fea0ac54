import type { Locator, Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { couriers } from '../backend/data/couriers'
import { drag, holdAnswer, openPhone, signIn } from './phone'
import { standIn } from './stand_in'

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).tap()
const panel = (page: Page, name: string) => page.getByRole('tabpanel', { name })
const chip = (page: Page, name: string, pressed?: boolean) => page.getByRole('button', { name, exact: true, pressed })
const filter = (page: Page) => page.getByRole('button', { name: 'Ajusta tu lista' })

/** Skips the tour of the first start. */
async function startAgain(page: Page) {
  await page.addInitScript(() => localStorage.setItem('preferences.isFirstTime', 'false'))
  await page.goto('')
}

/** The list that scrolls in a tab. */
const list = (page: Page, name: string) =>
  panel(page, name).evaluateHandle((view) =>
    Array.from(view.querySelectorAll('*')).find((element) => element.scrollHeight > element.clientHeight + 500)!,
  )

test('home opens filled with what the splash has asked for, once', async () => {
  const page = await openPhone('about:blank')
  await standIn(page).answer('merchants/featured', { delay: 800 })
  await startAgain(page)
  await page.getByRole('tab', { name: 'Inicio', selected: true }).waitFor()
  await panel(page, 'Inicio').getByText('Promociones de hoy').waitFor()
  expect(await standIn(page).requests('merchants/featured')).toHaveLength(1)
})

test('every tab keeps its place, its category and its filter', async () => {
  const page = await openPhone('#/home')
  await openTab(page, 'Restaurantes')
  await panel(page, 'Restaurantes').getByText('min').first().waitFor()
  const restaurants = await list(page, 'Restaurantes')
  await restaurants.evaluate((element) => element.scrollTo(0, 400))

  await openTab(page, 'Compras')
  await chip(page, 'Ropa').tap()
  await chip(page, 'Ropa', true).waitFor()
  const asked = async () => {
    const { query } = (await standIn(page).requests('merchants_by_query')).at(-1)!
    return JSON.parse(query['filter']!).where[0]
  }
  await expect.poll(asked).toHaveProperty('category')
  await filter(page).tap()
  await page.getByRole('radio', { name: 'Abierto', exact: true }).tap()
  await page.getByRole('checkbox', { name: 'Acepta Yappy' }).tap()
  await page.getByRole('button', { name: 'Aplicar' }).tap()
  await filter(page).getByText('2').waitFor()
  await expect.poll(asked).toMatchObject({
    category: expect.any(String),
    'settings.payment_methods': { $in: ['yappy'] },
    merchant_status: 1,
  })

  await openTab(page, 'Restaurantes')
  await chip(page, 'Todos', true).waitFor()
  expect(await restaurants.evaluate((element) => element.scrollTop)).toBe(400)
  await expect.poll(() => filter(page).textContent()).toBe('')
  await openTab(page, 'Compras')
  await chip(page, 'Ropa', true).waitFor()
  await filter(page).getByText('2').waitFor()
})

test('the panel rises with the list in it, which loses nothing by that, and the errand button makes room', async () => {
  const page = await openPhone('#/home')
  await openTab(page, 'Restaurantes')
  const first = panel(page, 'Restaurantes').getByText('min').first()
  await first.waitFor()
  const restaurants = await list(page, 'Restaurantes')
  const title = page.getByRole('heading', { name: 'Restaurantes', exact: true })
  const errand = page.getByRole('button', { name: 'Lo que quieras' })
  const topOf = async (locator: Locator) => Math.round((await locator.boundingBox())!.y)
  const scrollTo = (offset: number) => restaurants.evaluate((element, top) => element.scrollTo({ top }), offset)

  const [low, gap] = [await topOf(title), (await topOf(first)) - (await topOf(title))]
  await scrollTo(100)
  await expect.poll(() => topOf(title)).toBeLessThan(low - 150)
  expect((await topOf(first)) - (await topOf(title))).toBe(gap)
  const high = await topOf(title)
  await scrollTo(40)
  await expect.poll(async () => (low - (await topOf(title))) / (low - high)).toBeCloseTo(0.4, 1)
  await scrollTo(0)
  await expect.poll(() => topOf(title)).toBe(low)

  const isFolded = () => errand.evaluate((button) => button.parentElement!.dataset['isExpanded'] === 'false')
  await expect.poll(isFolded).toBe(false)
  // It stays folded as long as the list moves.
  let offset = 200
  const moving = setInterval(() => void scrollTo((offset += 10)), 50)
  await expect.poll(isFolded).toBe(true)
  clearInterval(moving)
  await expect.poll(isFolded).toBe(false)
})

test('a slow answer never takes the place of what was chosen after it', async () => {
  const page = await openPhone('#/home')
  await openTab(page, 'Restaurantes')
  const restaurants = panel(page, 'Restaurantes')
  await restaurants.getByText('min').first().waitFor()
  // The customer pulls the list down to load it anew, and filters it before the answer has come.
  const deliver = await holdAnswer(page, '**/merchants_by_query*')
  const isAsked = page.waitForRequest('**/merchants_by_query*')
  await drag(page, { from: 560, to: 760 })
  await isAsked
  await filter(page).tap()
  await page.getByRole('radio', { name: 'Cerrado', exact: true }).tap()
  await page.getByRole('button', { name: 'Aplicar' }).tap()
  await restaurants.getByAltText('Cerrado').first().waitFor()
  await deliver()
  const cards = restaurants.getByRole('button').filter({ hasText: 'min' })
  expect(await cards.count()).toBe(await cards.filter({ has: page.getByAltText('Cerrado') }).count())
})

test('at a new address, every tab shows what reaches that', async () => {
  const page = await openPhone('#/home')
  await openTab(page, 'Restaurantes')
  await chip(page, 'Pizza').tap()
  await chip(page, 'Pizza', true).waitFor()
  await page.getByRole('button', { name: 'Calle 50' }).tap()
  await page.getByPlaceholder('Busca una calle o un lugar').fill('multicentro')
  await page.getByRole('button', { name: /^Multicentro/ }).tap()
  await page.getByRole('button', { name: 'Multicentro' }).waitFor()
  await chip(page, 'Todos', true).waitFor()
  const latitudes = async (path: string) =>
    (await standIn(page).requests(path)).map(({ query }) => JSON.parse(query['filter']!).where[0].lat)
  const { latitude } = await page.evaluate(() => ({ latitude: Number(localStorage.getItem('preferences.latitude')) }))
  for (const path of ['merchants/featured', 'merchants_by_query', 'businessCategories']) {
    await expect.poll(async () => (await latitudes(path)).at(-1)).toBe(latitude)
  }
})

test('a start without a network recovers by itself', async () => {
  const page = await openPhone('about:blank')
  await page.route('**/customer/**', (route) => route.abort())
  await startAgain(page)
  await page.getByRole('tab', { name: 'Inicio' }).waitFor()
  await page.context().setOffline(true)
  const home = panel(page, 'Inicio')
  await home.getByRole('button', { name: 'Reintentar' }).waitFor()
  await page.getByText('No hay conexión a internet').waitFor()
  await page.unroute('**/customer/**')
  await page.context().setOffline(false)
  await home.getByText('Promociones de hoy').waitFor()
})

test('whom the backend no longer lets in sees the shops as any guest, and can sign in again', async () => {
  const page = await openPhone('about:blank')
  await signIn(page, '+50763000000')
  await standIn(page).expireTokens()
  await startAgain(page)
  const notice = page.getByRole('dialog', { name: 'Tu sesión terminó' })
  await notice.waitFor()
  await page.getByText('Promociones de hoy').waitFor()
  await notice.getByRole('button', { name: 'Iniciar sesión' }).tap()
  await page.getByRole('dialog', { name: 'Inicia sesión' }).waitFor()
})

const enlargeText = (page: Page) => page.addStyleTag({ content: ':root { -webkit-text-size-adjust: 130% !important }' })

/** How far the content of a button ends from its right and its lower edge. */
const roomIn = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name })
    .first()
    .evaluate((button) => {
      const content = document.createRange()
      content.selectNodeContents(button)
      const [inner, outer] = [content.getBoundingClientRect(), button.getBoundingClientRect()]
      return { right: outer.right - inner.right, below: outer.bottom - inner.bottom }
    })

test('large text keeps clear of the edges of what it stands in', async () => {
  const page = await openPhone('#/home')
  await page.setViewportSize({ width: 360, height: 740 })
  await enlargeText(page)
  const label = page.getByText('Lo que quieras')
  const button = page.getByRole('button', { name: 'Lo que quieras' })
  const [{ x }, { x: edge }] = [(await label.boundingBox())!, (await button.boundingBox())!]
  expect(x - edge).toBeGreaterThan(10)
  expect(await label.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0)

  await page.getByRole('button', { name: 'Dirección de entrega' }).tap()
  await page.getByPlaceholder('Busca una calle o un lugar').fill('Vía Brasil')
  expect((await roomIn(page, 'Vía Brasil')).below).toBeGreaterThan(3)
  await page.goBack()

  await page.getByRole('button', { name: 'Fonda Doña Tere' }).first().tap()
  await page.getByRole('button', { name: 'Ropa vieja' }).tap()
  expect((await roomIn(page, 'Agregar al carrito')).right).toBeGreaterThan(10)
})

test('large text leaves their room to signs, names and buttons beside it', async () => {
  const page = await openPhone('about:blank')
  await page.setViewportSize({ width: 360, height: 740 })
  await signIn(page)
  const { moveOrder, placeOrder } = standIn(page)
  // One courier has no phone, but never brings all three.
  const orders = [await placeOrder(), await placeOrder(), await placeOrder()]
  const order = orders.findLast(({ order_id }) => couriers[Number(order_id) % couriers.length]!.phone)!
  await moveOrder(order, 'dispatched')
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  const start = async (path: string) => {
    await page.goto('about:blank')
    await page.goto(path)
    await enlargeText(page)
  }

  await start('#/profile/favorite_locations')
  await button('Agregar una dirección').tap()
  await button('Elegir en el mapa').tap()
  const hint = page.getByText('Mueve el mapa')
  expect(await hint.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0)
  await button('Confirmar').tap()
  const gap = await page.getByRole('radio', { name: 'Otro' }).evaluate((button) => {
    const [sign, name] = [...button.childNodes].map((node) => {
      const content = document.createRange()
      content.selectNodeContents(node)
      return content.getBoundingClientRect()
    })
    return name!.top - sign!.bottom
  })
  // Letters don't fill their boxes.
  expect(gap).toBeGreaterThan(-3)

  await start('#/home')
  await button(`#${order.order_id}`).tap()
  const write = (await button(/^Escribir a/).boundingBox())!
  const call = (await button(/^Llamar a/)
    .first()
    .boundingBox())!
  expect(write.y).toBe(call.y)
  await button('Ir al inicio').tap()

  await button('Lo que quieras').last().tap()
  expect((await roomIn(page, 'Busca un punto de inicio')).below).toBeGreaterThan(1)
})
