import { expect, test } from 'vitest'
import { openPhone } from './phone'

test('the app paints its mark before any script has run, shows its tour the first time, and goes home', async () => {
  const page = await openPhone('about:blank')
  let release = () => {}
  const scripts = new Promise<void>((resolve) => (release = resolve))
  await page.route('**/*.js', (route) => scripts.then(() => route.continue()))
  await page.goto('', { waitUntil: 'commit' })
  const mark = page.getByRole('img', { name: 'ZUVI' })
  await mark.waitFor()
  release()
  await page.getByRole('button', { name: 'Página 5 de 5' }).tap()
  await page.getByRole('heading', { name: 'Paga con tarjeta' }).waitFor()
  expect(await mark.isVisible()).toBe(false)
  await page.getByRole('button', { name: 'Empezar' }).tap()
  const home = page.getByRole('button', { name: 'Tu cuenta' })
  await home.waitFor()
  await page.goto('about:blank')
  await page.goto('')
  await home.waitFor()
})

test('a location that leads nowhere says so and offers the way home', async () => {
  const page = await openPhone('#/nowhere')
  await page.getByRole('button', { name: 'Ir al inicio' }).tap()
  await page.getByRole('heading', { name: 'Restaurantes' }).waitFor()
})
