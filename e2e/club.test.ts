import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { AppEndpoints } from '../app/core/constanst/app_endpoints'
import { idOf } from '../backend/random'
import { openPhone, signIn } from './phone'
import { standIn } from './stand_in'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** Signs in where the club asks for it. */
async function signInAtClub(page: Page, phone: string) {
  await page
    .getByRole('dialog', { name: 'Primero inicia sesión' })
    .getByRole('button', { name: 'Iniciar sesión' })
    .tap()
  await page.getByLabel('Escribe tu número').fill(phone)
  await page.getByRole('radio', { name: 'Por SMS' }).tap()
  await button(page, 'Continuar').tap()
  // The code is known once it has been asked for.
  await page.getByRole('dialog', { name: 'Código de seguridad' }).waitFor()
  await page.getByRole('textbox', { name: 'Código de seguridad' }).fill(await standIn(page).code())
}

test('a guest signs in at the shop of the club, links a membership and shops there, from then on without a question', async () => {
  const page = await openPhone('#/home')
  const { clubCode, requests } = standIn(page)
  await page.getByRole('tab', { name: 'Supermercados' }).tap()
  const shop = page.getByRole('button', { name: /^PriceSmart/ })
  const goods = page.getByRole('heading', { name: 'Frutas y verduras' })
  await shop.tap()
  await signInAtClub(page, '61234567')

  await button(page, 'Vincular mi membresía').tap()
  await page.getByLabel('Número de membresía').fill('70123456789')
  await button(page, 'Continuar').tap()
  // The next step is said.
  await page.getByRole('dialog', { name: 'Confirma que eres tú' }).and(page.locator(':focus')).waitFor()
  await page.getByRole('radio', { name: '4567' }).tap()
  await button(page, 'Enviar código').tap()
  await page.getByLabel('Código de seguridad').fill(await clubCode())
  await button(page, 'Vincular').tap()
  await button(page, 'Empezar a comprar').tap()
  await goods.waitFor()

  await button(page, 'Atrás').tap()
  await shop.tap()
  await goods.waitFor()
  expect(await requests('membership/onboarding')).toHaveLength(3)
})

test('a member of whom nothing can be learnt is not led to buy a membership', async () => {
  const page = await openPhone('about:blank')
  await signIn(page, '+50765000000')
  const account = '**/auth/v3/api/user'
  await page.route(account, (route) => route.abort())
  await page.goto('/#/home')
  await page.getByRole('tab', { name: 'Supermercados' }).tap()
  const shop = page.getByRole('button', { name: /^PriceSmart/ })
  await shop.tap()
  const refusal = page.getByRole('dialog', { name: 'Algo salió mal' }).getByRole('button')
  await refusal.tap()
  // A link is no way past the door.
  const link = `${AppEndpoints.deeplinkBaseUrl}/merchant/detail/${idOf('shop pricesmart 0')}`
  await page.evaluate((link) => window.device.links.receive(link), link)
  await refusal.tap()
  await page.unroute(account)
  await shop.tap()
  await page.getByRole('heading', { name: 'Frutas y verduras' }).waitFor()
})

/** A former member is about to pay for being one again. */
async function openRenewal() {
  const page = await openPhone('about:blank')
  await signIn(page, '+50766000000')
  await page.goto('/#/home')
  await page.getByRole('tab', { name: 'Supermercados' }).tap()
  const shop = page.getByRole('button', { name: /^PriceSmart/ })
  await shop.tap()
  await button(page, 'Renovar membresía').tap()
  const pay = page.frameLocator('iframe').getByRole('link', { name: 'Pagar' })
  await pay.waitFor()
  return { page, shop, pay, goods: page.getByRole('heading', { name: 'Frutas y verduras' }) }
}

test('who has just renewed is not asked to pay again, even while the backend can not hear of it', async () => {
  const { page, shop, pay, goods } = await openRenewal()
  const account = '**/auth/v3/api/user'
  await page.route(account, (route) => (route.request().method() === 'PUT' ? route.abort() : route.continue()))
  await pay.tap()
  await shop.tap()
  await page.getByRole('dialog', { name: 'Algo salió mal' }).getByRole('button').tap()
  await page.unroute(account)
  await shop.tap()
  await goods.waitFor()
})

test('whose session ends while they pay at the club goes on paying, and is a member once they are back', async () => {
  const { page, shop, pay, goods } = await openRenewal()
  await standIn(page).answer('POST /customer/auth/v3/api/user/token', { status: 401 })
  await standIn(page).expireTokens()
  await page.evaluate(() => {
    window.device.lifecycle.set('hidden')
    window.device.lifecycle.set('resumed')
  })
  await page.getByRole('dialog', { name: 'Tu sesión terminó' }).getByRole('button', { name: 'Ahora no' }).tap()
  await pay.tap()
  await shop.tap()
  await signInAtClub(page, '66000000')
  await goods.waitFor()
})
