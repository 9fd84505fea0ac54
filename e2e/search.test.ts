import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { holdAnswer, openPhone, playLocation } from './phone'
import { standIn } from './stand_in'

const field = (page: Page) => page.getByRole('searchbox')
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const items = (page: Page) => page.getByRole('tabpanel', { name: 'Productos' })
const isTyping = (page: Page) => field(page).evaluate((input) => input === document.activeElement)

async function openSearch() {
  const page = await openPhone('#/home')
  await page.getByText('Promociones de hoy').waitFor()
  await page.getByRole('button', { name: '¿Qué se te antoja hoy?' }).tap()
  await expect.poll(() => isTyping(page)).toBe(true)
  return page
}

async function search(page: Page, text: string) {
  await field(page).fill(text)
  await field(page).press('Enter')
}

test('a dish is found page by page, opens in its shop and goes into the cart', async () => {
  const page = await openSearch()
  await search(page, 'pollo')
  await page.getByRole('button', { name: 'Pollo Don Beto' }).first().waitFor()
  expect(await isTyping(page)).toBe(false)

  await tab(page, 'Productos').tap()
  await items(page).getByRole('tab', { name: 'Restaurantes' }).tap()
  await items(page).getByRole('button', { name: 'Pollo', exact: true }).tap()
  const cards = items(page).getByRole('listitem')
  await expect
    .poll(async () => {
      await cards.last().scrollIntoViewIfNeeded()
      return cards.last().getAttribute('aria-posinset')
    })
    .toBe('15')
  const requests = await standIn(page).requests('api/items')
  expect(requests.slice(-2).map(({ query }) => JSON.parse(query['filter']!).page.pageIndex)).toEqual([1, 2])

  await cards.last().tap()
  await page.getByRole('radio', { name: 'Limonada' }).tap()
  await page.getByRole('radio', { name: 'Patacones' }).tap()
  await page.getByRole('button', { name: 'Agregar al carrito' }).tap()
  await page.getByRole('heading', { name: 'Pollo Don Beto' }).waitFor()
  await page.getByRole('button', { name: 'Carrito (1)' }).waitFor()
  await page.getByRole('button', { name: 'Atrás' }).tap()
  // Nothing is typed, so the keyboard stays away and what was found is still there.
  await cards.last().waitFor()
  expect(await cards.last().getAttribute('aria-posinset')).toBe('15')
  expect(await isTyping(page)).toBe(false)
})

test('a shop is found however its name is written, and again by a tap', async () => {
  const page = await openSearch()
  const shop = page.getByRole('button', { name: /^Café Altura/ }).first()
  for (const text of ['cafe altura', 'CAFÉ ALTURA']) {
    await search(page, text)
    await shop.waitFor()
    await field(page).tap()
    await shop.waitFor({ state: 'detached' })
  }
  await page.getByRole('button', { name: 'Atrás' }).tap()
  await page.getByRole('button', { name: '¿Qué se te antoja hoy?' }).tap()
  await page.getByRole('button', { name: 'cafe altura', exact: true }).tap()
  await shop.waitFor()
  expect(await field(page).inputValue()).toBe('cafe altura')
  expect(await isTyping(page)).toBe(false)
  await shop.tap()
  await page.getByRole('heading', { name: 'Café Altura' }).waitFor()

  await page.getByRole('button', { name: 'Atrás' }).tap()
  await page.getByRole('button', { name: 'Borrar texto' }).tap()
  expect(await isTyping(page)).toBe(true)
  await search(page, ' ')
  const recents = page.getByRole('main').last().getByRole('button')
  expect(await recents.allTextContents()).toEqual(['cafe altura', 'CAFÉ ALTURA'])
})

test('a slow answer does not replace a newer one', async () => {
  const page = await openSearch()
  const deliver = await holdAnswer(page, '**/merchants/mobile/v2/group*')
  await search(page, 'pizza')
  await search(page, 'pollo')
  await page.getByRole('button', { name: 'Pollo Don Beto' }).first().waitFor()
  await deliver()
  expect(await page.getByRole('button', { name: 'Pollo Don Beto' }).first().isVisible()).toBe(true)
  expect(await page.getByRole('button', { name: 'pizza' }).count()).toBe(0)
})

test('offline the page says so, and finds what was searched for once it can', async () => {
  const page = await openSearch()
  await search(page, 'pollo')
  await tab(page, 'Productos').tap()
  await page.context().setOffline(true)
  await items(page).getByRole('tab', { name: 'Restaurantes' }).tap()
  await page.getByRole('alert').getByText('No pudimos cargar la información').waitFor()
  await page.context().setOffline(false)
  await page.getByRole('button', { name: 'Reintentar' }).tap()
  await tab(page, 'Productos').waitFor()
})

test('whoever has to tell first where to deliver comes back to what was searched for', async () => {
  const page = await openPhone('about:blank')
  await playLocation(page, { permission: 'refusedForGood' })
  await page.goto('#/home')
  await page.getByRole('button', { name: '¿Qué se te antoja hoy?' }).tap()
  await search(page, 'pollo')
  await page.getByRole('button', { name: 'Elegir dirección' }).tap()
  await page.getByPlaceholder('Busca una calle o un lugar').fill('multicentro')
  await page.getByRole('button', { name: /^Multicentro/ }).tap()
  await page.getByRole('button', { name: 'Pollo Don Beto' }).first().waitFor()
  expect(await field(page).inputValue()).toBe('pollo')
})
