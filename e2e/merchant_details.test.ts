import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { idOf } from '../backend/random'
import { holdAnswer, openPhone } from './phone'
import { standIn } from './stand_in'

/** Opens a shop from its list. */
async function openShop(page: Page, tab: string, name: string) {
  await page.getByRole('tab', { name: tab }).tap()
  await page.getByRole('tabpanel', { name: tab }).getByRole('button', { name }).first().tap()
}

const category = (page: Page, name: string, options = {}) => page.getByRole('tab', { name, exact: true, ...options })
const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })
const items = (page: Page) => page.getByRole('button', { name: /\$\s\d/ })

test('tabs lead through a large shop and follow the finger', async () => {
  const page = await openPhone('#/home')
  await openShop(page, 'Supermercados', 'Súper Canasta')
  await title(page, 'Súper Canasta').waitFor()

  // A hasty finger's second tap, 200 ms later, hits nothing of what moves there.
  const first = category(page, 'Lácteos y huevos')
  const hit = await first.evaluateHandle((tab) => {
    const hit: { button?: Element | null } = {}
    const tapAgain = ({ clientX, clientY }: MouseEvent) =>
      setTimeout(() => (hit.button = document.elementFromPoint(clientX, clientY)!.closest('button')), 200)
    tab.addEventListener('click', (event) => tapAgain(event as MouseEvent), { once: true })
    return hit
  })
  await first.tap()
  await expect.poll(() => hit.evaluate(({ button }) => button)).toBeNull()

  for (const name of ['Mascotas', 'Panadería']) {
    await category(page, name).tap()
    await category(page, name, { selected: true }).waitFor()
    const tabs = (await category(page, name).locator('..').boundingBox())!
    // The title stands 33 below the start of its category.
    await expect.poll(async () => (await title(page, name).boundingBox())!.y - tabs.y - tabs.height).toBeCloseTo(33, 0)
  }

  await title(page, 'Despensa').scrollIntoViewIfNeeded()
  await page.mouse.move(200, 500)
  await page.mouse.wheel(0, 700)
  await category(page, 'Despensa', { selected: true }).waitFor()
  // The header has shrunk to its bar.
  await page.getByRole('button', { name: 'Buscar', exact: true }).waitFor()

  // Only the page's own arrow leads back.
  await page.goBack()
  await page.getByRole('button', { name: 'Atrás' }).tap()
  await page.getByRole('tabpanel', { name: 'Supermercados' }).getByText('Súper Canasta').first().waitFor()
})

test('a shop and a dish stand with what is known, and the dishes of a shop that has moved are asked for anew', async () => {
  const page = await openPhone('#/home')
  const backend = standIn(page)
  const askedDishes = async () => (await backend.requests('/categories/items')).map(({ path }) => /v\d/.exec(path)?.[0])
  const _id = idOf('shop pollo-don-beto 0')
  const moved = { _id, name: 'Pollo Don Beto', settings: { metadata: { api_version: 'v2' } } }
  await backend.answer(`/merchants/${_id}`, { status: 200, body: moved, times: 1 })
  const deliver = await holdAnswer(page, `**/merchants/${_id}`)
  await openShop(page, 'Restaurantes', 'Pollo Don Beto')
  await title(page, 'Pollo Don Beto').waitFor()
  await expect.poll(askedDishes).toEqual(['v3'])
  await deliver()
  await items(page).first().waitFor()
  expect(await askedDishes()).toEqual(['v3', 'v2'])

  const deliverOptions = await holdAnswer(page, '**/api/items/*')
  await page.getByRole('button', { name: 'Hamburguesa de pollo crujiente' }).tap()
  await title(page, 'Hamburguesa de pollo crujiente').waitFor()
  await deliverOptions()
  await page.getByRole('button', { name: 'Agregar al carrito' }).waitFor()
})

test('what a shop has run out of, or has switched off, looks so and does not get into the cart', async () => {
  const page = await openPhone('#/home')
  await openShop(page, 'Supermercados', 'Súper Canasta')
  for (const [section, name] of [
    ['Frutas y verduras', 'Papaya, 1 unidad'],
    ['Carnes y pescados', 'Chuleta de cerdo, 1 lb'],
  ] as const) {
    await category(page, section).tap()
    const row = items(page).filter({ hasText: name })
    expect(await row.evaluate((row) => getComputedStyle(row).opacity)).toBe('0.25')
    await row.tap()
    await page.getByText('Ahora no se puede pedir').waitFor()
    expect(await page.getByRole('button', { name: 'Agregar al carrito' }).isDisabled()).toBe(true)
    await page.getByRole('button', { name: 'Atrás' }).tap()
  }
})

test('a catalogue is sorted, searched, and put back in order', async () => {
  const page = await openPhone('#/home')
  await openShop(page, 'Restaurantes', 'Pollo Don Beto')
  await title(page, 'Pollo').waitFor()
  const first = async () => (await items(page).allTextContents())[0]
  const usual = await first()

  const sort = async (button: string, order?: string) => {
    await page.getByRole('button', { name: 'Ajusta tu lista' }).tap()
    if (order) await page.getByRole('radio', { name: order }).tap()
    await page.getByRole('button', { name: button }).tap()
    await title(page, 'Pollo').waitFor()
  }
  await sort('Aplicar', 'Nombre, de la Z a la A')
  await category(page, 'Pollo').tap()
  const names = await title(page, 'Pollo').locator('..').getByRole('button').allTextContents()
  expect(names).toEqual(names.toSorted().toReversed())
  await page.mouse.move(200, 500)
  await page.mouse.wheel(0, -5000)
  await sort('Borrar todo')
  expect(await first()).toBe(usual)

  await page.getByRole('button', { name: 'Buscar...' }).tap()
  await page.getByRole('searchbox').fill(' NÚGGETS')
  await items(page).filter({ hasText: 'Nuggets de pollo' }).first().waitFor()
  await page.getByRole('searchbox').fill('tornillo')
  await page.getByText('No encontramos “tornillo”.').waitFor()
})

test('a shop that is closed shows when it opens, and a failed catalogue comes at the second try', async () => {
  const page = await openPhone('#/home')
  await standIn(page).answer('categories/items', { status: 500, times: 1 })
  await page.getByRole('tab', { name: 'Compras' }).tap()
  const shops = page.getByRole('tabpanel', { name: 'Compras' }).getByRole('button')
  await shops
    .filter({ has: page.getByAltText('Cerrado') })
    .first()
    .tap()
  await page.getByRole('button', { name: 'Reintentar' }).tap()
  await page.getByText(/^\d+:\d\d [ap]m - \d+:\d\d [ap]m$/).waitFor()
  await page.getByRole('img', { name: 'Cerrado' }).waitFor()
  await items(page).first().waitFor()
})
