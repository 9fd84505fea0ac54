import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { AppEndpoints } from '../app/core/constanst/app_endpoints'
import { idOf } from '../backend/random'
import { holdAnswer, openPhone, putFinger } from './phone'
import { standIn } from './stand_in'

const banner = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const next = (page: Page) => page.getByRole('button', { name: 'Promoción siguiente' }).tap()

test('the finger turns the banners, which never end, and each opens what it is for', async () => {
  const page = await openPhone('#/home')
  const counter = page.getByText('/ 3')
  await banner(page, 'Para tu antojo').waitFor()
  expect(await counter.innerText()).toBe('1 / 3')

  const { x, y } = (await banner(page, 'Para tu antojo').boundingBox())!
  const finger = await putFinger(page, x + 100, y + 200)
  for (let way = 120; way <= 360; way += 20) await finger.move(x + way, y + 200)
  // The finger rests before it lifts: the first tap after a fling only ends that.
  await page.waitForTimeout(200)
  await finger.lift()
  await banner(page, 'Sabor de aquí').waitFor()
  expect(await counter.innerText()).toBe('3 / 3')

  await banner(page, 'Sabor de aquí').tap()
  await page.getByRole('heading', { name: 'Sabor de aquí' }).waitFor()
  await page.getByText('El Muelle', { exact: true }).waitFor()
  expect(await standIn(page).requests('GET /customer/advertising/v2/api/banner/')).toEqual([])
  await page.getByRole('button', { name: 'Atrás' }).tap()

  await next(page)
  await next(page)
  await banner(page, 'Promociones').tap()
  await page.getByRole('heading', { name: 'Promociones' }).waitFor()
})

test('a finger opens the banner that it touches, also while that moves away', async () => {
  const page = await openPhone('#/home')
  await page.emulateMedia({ reducedMotion: 'no-preference' })
  await banner(page, 'Para tu antojo').waitFor()
  await page.getByRole('button', { name: 'Promoción siguiente' }).evaluate((arrow: HTMLElement) => {
    arrow.click()
    for (const turn of arrow.closest('[role=tabpanel]')!.getAnimations({ subtree: true })) {
      if (!(turn instanceof CSSTransition)) continue
      turn.pause()
      turn.currentTime = 100
    }
  })
  await (await putFinger(page, 150, 220)).lift()
  await page.getByRole('heading', { name: 'Para tu antojo' }).waitFor()
})

test('a banner of one merchant opens it, or tells that it cannot, and then works again', async () => {
  const page = await openPhone('#/home')
  await page.getByRole('tab', { name: 'Restaurantes' }).tap()
  await standIn(page).answer('GET /customer/merchant/v2/api/merchants/', { times: 1, status: 500 })
  const deliver = await holdAnswer(page, '**/merchant/v2/api/merchants/*')
  await banner(page, '2x1 en hamburguesas').tap()
  await page.getByRole('dialog', { name: 'Cargando' }).waitFor()
  await deliver()
  await page.getByRole('dialog', { name: 'No pudimos abrir el enlace' }).getByRole('button').tap()
  await banner(page, '2x1 en hamburguesas').tap()
  await page.getByRole('heading', { name: 'Burger del Barrio' }).waitFor()
})

test('what keeps the place of the banners stays until the first picture is there', async () => {
  const page = await openPhone('#/home')
  await page.emulateMedia({ reducedMotion: 'no-preference' })
  await banner(page, 'Para tu antojo').waitFor()
  await page.route('**/media/banner/**', () => {})
  const deliver = await holdAnswer(page, '**/api/banners*')
  await page.getByRole('tab', { name: 'Compras' }).tap()
  const mark = page.getByRole('tabpanel', { name: 'Compras' }).locator('svg[viewBox]').first()
  await mark.waitFor()
  const blinks = await mark.evaluateHandle((mark) => {
    const blinks: boolean[] = []
    new IntersectionObserver((entries) => {
      for (const { isIntersecting } of entries) blinks.push(!isIntersecting)
    }).observe(mark)
    return blinks
  })
  await deliver()
  await page.getByText('1 / 3').last().waitFor()
  await page.waitForTimeout(1500)
  expect(await blinks.jsonValue()).toEqual([false])
})

test('a link to a banner shows its merchants', async () => {
  const page = await openPhone('#/home')
  await banner(page, 'Para tu antojo').waitFor()
  const link = `${AppEndpoints.deeplinkBaseUrl}/banner/${idOf('advertisement noche-de-pizza')}`
  await page.evaluate((link) => window.device.links.receive(link), link)
  await page.getByRole('heading', { name: '25% menos en pizzas' }).waitFor()
  await page.getByText('Horno 27', { exact: true }).waitFor()
})

test('the banners of an offline start come with the network', async () => {
  const page = await openPhone('#/home')
  await banner(page, 'Para tu antojo').waitFor()
  const banners = '**/advertising/v2/api/banners*'
  await page.route(banners, (route) => route.abort())
  await page.reload()
  await page.getByText('Promociones de hoy').waitFor()
  expect(await banner(page, 'Para tu antojo').count()).toBe(0)
  await page.context().setOffline(true)
  await page.getByText('No hay conexión a internet').waitFor()
  await page.unroute(banners)
  await page.context().setOffline(false)
  await banner(page, 'Para tu antojo').waitFor()
})
