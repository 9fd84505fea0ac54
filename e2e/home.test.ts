import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { openPhone } from './phone'
import { standIn } from './stand_in'

const tab = (page: Page, name: string) => page.getByRole('tab', { name }).tap()
const panel = (page: Page, name: string) => page.getByRole('tabpanel', { name })
const chip = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** The list that scrolls in a tab. */
const scrolled = (page: Page, name: string) =>
  panel(page, name).evaluate((view) =>
    Math.max(...Array.from(view.querySelectorAll('*'), ({ scrollTop }) => scrollTop)),
  )

test('home opens filled, with what the splash has asked for', async () => {
  const page = await openPhone('about:blank')
  await page.addInitScript(() => localStorage.setItem('preferences.isFirstTime', 'false'))
  await standIn(page).answer('merchants/featured', { delay: 800 })
  await page.goto('')
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor()
  expect(await panel(page, 'Home').getByText('Promociones de hoy').isVisible()).toBe(true)
  expect(await standIn(page).requests('merchants/featured')).toHaveLength(1)
})

test('every tab keeps its place, its category and its filter', async () => {
  const page = await openPhone('#/home')
  await tab(page, 'Restaurantes')
  await chip(page, 'Pizza').tap()
  await chip(page, 'Pizza').and(page.locator('[aria-pressed=true]')).waitFor()
  await panel(page, 'Restaurantes').getByText('Horno 27', { exact: true }).waitFor()
  await tab(page, 'Compras')
  await panel(page, 'Compras').getByText('min').first().waitFor()
  await tab(page, 'Restaurantes')
  expect(await chip(page, 'Pizza').getAttribute('aria-pressed')).toBe('true')
  expect(await scrolled(page, 'Restaurantes')).toBe(0)
})
