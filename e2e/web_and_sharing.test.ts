import { expect, test } from 'vitest'
import { openPhone } from './phone'
import { standIn } from './stand_in'

test('a page of the web tells where it goes, and outlives a look at another app', async () => {
  const page = await openPhone('e2e/kit.html#web_and_sharing')
  const web = page.frameLocator('iframe').locator('body')
  await web.evaluate((body) => (body.dataset['state'] = 'paying'))

  await page.evaluate(() => {
    window.device.lifecycle.set('hidden')
    window.device.lifecycle.set('resumed')
  })
  await web.waitFor({ state: 'hidden' })
  await web.waitFor()
  expect(await web.getAttribute('data-state')).toBe('paying')

  await web.evaluate(() => void (location.href = 'https://zuvi.example/paid'))
  await expect.poll(() => page.getByRole('status').innerText()).toBe('https://zuvi.example/paid')
})

test('the terms say so when they can not be loaded, and come as soon as they can', async () => {
  const page = await openPhone('about:blank')
  await page.route('**/terms', (route) => route.abort())
  await page.goto('#/profile/terms')
  const tryAgain = page.getByRole('button', { name: 'Reintentar' })
  await tryAgain.waitFor()
  await page.unroute('**/terms')
  await tryAgain.tap()
  await page.frameLocator('iframe').getByRole('heading', { name: 'Tu cuenta' }).waitFor()
})

test('a link is shared in its short form, or a card says that it was not', async () => {
  const page = await openPhone('e2e/kit.html#web_and_sharing')
  const share = page.getByRole('button', { name: 'Compartir' }).first()
  await share.tap()
  const shared = () => page.evaluate(() => window.device.sharing.shared)
  await expect.poll(shared).toEqual([expect.stringMatching(/ en ZUVI https:\/\/link\.zuvi\.example\/\w+$/)])

  await standIn(page).answer('POST /customer/advertising/v2/api/urls', { times: 1, status: 500 })
  await share.tap()
  await page.getByRole('button', { name: 'Entendido' }).tap()
  await share.getByLabel('Cargando').waitFor({ state: 'detached' })
  expect(await shared()).toHaveLength(1)
})
