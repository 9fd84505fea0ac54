import { expect, test } from 'vitest'
import type { ZuviMap } from '../app/features/location/presentation/widgets/map/zuvi_map'
import { drag, holdAnswer, openPhone, signIn } from './phone'
import { standIn } from './stand_in'

type MapElement = HTMLElement & { map: ZuviMap }

const corner = { lat: 8.9875, lng: -79.5168 }
const nextCorner = { lat: 8.9835, lng: -79.5208 }

async function openOrder(status: 'dispatched' | 'new') {
  const page = await openPhone('about:blank')
  await signIn(page)
  await page.goto('#/home')
  const order = await standIn(page).placeOrder({ shop: 'el-muelle', goods: 'Ceviche mixto x2' })
  await standIn(page).moveOrder(order, status)
  await standIn(page).putCourier(order, corner)
  await page.getByRole('button', { name: `#${order.order_id}` }).tap()
  await page.getByRole('heading', { name: `Orden #${order.order_id}` }).waitFor()
  return { page, order }
}

test('the map shows the courier only on the way between places that he has reported, until he is at the door', async () => {
  const { page, order } = await openOrder('dispatched')
  await page.emulateMedia({ reducedMotion: 'no-preference' })
  const map = page.getByRole('application', { name: 'Mapa' })
  const courier = () => map.evaluate((element: MapElement) => element.map.markers['driver'])
  await expect.poll(courier).toEqual({ latitude: corner.lat, longitude: corner.lng })
  await page.getByRole('button', { name: 'Punto B' }).waitFor()
  const mapTop = (await map.boundingBox())!.y
  const panelTop = (await page.getByRole('button', { name: 'Detalles de la orden' }).boundingBox())!.y

  // He stays in sight also on a phone that has just been folded.
  await page.setViewportSize({ width: 280, height: 653 })
  await page.waitForTimeout(1000)
  const courierTop = async () => (await page.getByRole('button', { name: 'Tu repartidor' }).boundingBox())!.y
  await expect.poll(courierTop, { timeout: 2000 }).toBeGreaterThan(mapTop)
  await page.setViewportSize({ width: 412, height: 915 })

  await standIn(page).putCourier(order, nextCorner)
  const ways: number[] = []
  const areInSight: boolean[] = []
  const watch = async () => {
    const { latitude, longitude } = (await courier())!
    const way = (corner.lat - latitude) / (corner.lat - nextCorner.lat)
    expect(longitude).toBeCloseTo(corner.lng + way * (nextCorner.lng - corner.lng), 4)
    ways.push(way)
    const { y, height } = (await page.getByRole('button', { name: 'Tu repartidor' }).boundingBox())!
    areInSight.push(y > mapTop && y + height < panelTop)
    return way
  }
  await expect.poll(watch, { interval: 100 }).toBe(1)
  expect(ways).toEqual(ways.toSorted((a, b) => a - b))
  expect(ways.some((way) => way > 0 && way < 1)).toBe(true)
  expect(areInSight).not.toContain(false)

  await standIn(page).putCourier(order)
  await page.waitForResponse(/fleet_position/)
  expect(await courier()).toEqual({ latitude: nextCorner.lat, longitude: nextCorner.lng })
  await standIn(page).moveOrder(order, 'delivered')
  await expect.poll(courier).toBeUndefined()
})

test('the panel over the map rests folded, half open or full, wherever it is pulled, tapped or scrolled from', async () => {
  const { page, order } = await openOrder('dispatched')
  const handle = page.getByRole('button', { name: 'Detalles de la orden' })
  const top = async () => Math.round((await handle.boundingBox())!.y)
  const [folded, half, full] = [915 - 140, 426, 0]
  await expect.poll(top).toBe(half)

  await handle.tap()
  await expect.poll(top).toBe(full)
  await handle.tap()
  await expect.poll(top).toBe(half)
  await page.touchscreen.tap(200, 300)
  await expect.poll(top).toBe(folded)

  await drag(page, { from: folded + 10, to: folded - 100 })
  await expect.poll(top).toBe(half)
  await drag(page, { from: 800, to: 700 })
  await expect.poll(top).toBe(full)
  const merchant = async () => (await page.getByText('Comercio').boundingBox())!.y
  const atStart = await merchant()
  await drag(page, { from: 800, to: 500 })
  await expect.poll(merchant).toBeLessThan(atStart)
  expect(await top()).toBe(full)
  await drag(page, { from: 200, to: 800 })
  await drag(page, { from: 200, to: 350 })
  await expect.poll(top).toBe(half)
  await drag(page, { from: half + 10, to: half + 120 })
  await expect.poll(top).toBe(folded)

  // Whoever reads the details still learns what has come of the order, and who has brought it.
  await handle.tap()
  await expect.poll(top).toBe(half)
  await handle.tap()
  await expect.poll(top).toBe(full)
  // A phone that is folded or turned leaves it within reach.
  await page.setViewportSize({ width: 412, height: 700 })
  await expect.poll(top).toBe(full)
  await page.setViewportSize({ width: 412, height: 915 })
  await drag(page, { from: 800, to: 500 })
  await expect.poll(merchant).toBeLessThan(atStart)
  await standIn(page).moveOrder(order, 'delivered')
  const courier = page.getByText('Tu repartidor', { exact: true })
  await expect.poll(async () => (await courier.boundingBox())!.y).toBeGreaterThan(half)
})

test('the question whether to cancel an order goes once that is no longer possible, and the customer learns why', async () => {
  const { page, order } = await openOrder('new')
  await page.getByRole('button', { name: 'Cancelar orden' }).tap()
  // Under the notice that follows it would seem to have gone.
  const question = page.getByRole('dialog', { name: '¿Quieres cancelar tu orden?', includeHidden: true })
  await question.waitFor()
  await standIn(page).moveOrder(order, 'accepted')
  await question.waitFor({ state: 'detached' })
  await page.getByRole('dialog', { name: 'Ya no se puede cancelar' }).getByText('ya está preparando').waitFor()
})

test('an order that is too far along stays; otherwise it is cancelled in two taps, and the customer says why', async () => {
  const { page } = await openOrder('new')
  const { answer, requests } = standIn(page)
  const cancel = async () => {
    await page.getByRole('button', { name: 'Cancelar orden' }).tap()
    await page.getByRole('button', { name: 'Sí' }).tap()
  }
  const errorCodes = ['invalid order status for cancellation', 'invalidOrderStatus']
  await answer('PUT /customer/order/v2/api/order/cancel', { times: 1, status: 400, body: { errorCodes } })
  await cancel()
  await page.getByRole('dialog', { name: 'Ya no se puede cancelar' }).getByRole('button').tap()

  // Once it has begun, "No" comes too late.
  const answerCancellation = await holdAnswer(page, '**/order/cancel/merchant/*')
  await cancel()
  const no = page.locator('button', { hasText: /^No$/ })
  const { x, y } = (await no.boundingBox())!
  await page.touchscreen.tap(x + 20, y + 20)
  await page.waitForTimeout(300)
  expect(await no.count()).toBe(1)
  await answerCancellation()
  await page.getByRole('heading', { name: 'Cancelamos tu orden' }).waitFor()
  await page.goBack()
  await page.getByRole('radio', { name: 'Otros' }).tap()
  const words = page.getByPlaceholder('Escribe el motivo')
  const send = page.getByRole('button', { name: 'Enviar motivo' })
  await words.fill('Ya cociné')
  expect(await send.isDisabled()).toBe(true)
  // The customer looks something up in another app.
  await page.evaluate(() => {
    window.device.lifecycle.set('hidden')
    window.device.lifecycle.set('resumed')
  })
  await page.waitForTimeout(500)
  expect(await words.inputValue()).toBe('Ya cociné')
  await words.fill('Ya cociné en casa')
  await send.tap()
  await page.getByRole('heading', { name: 'Orden cancelada' }).first().waitFor()
  expect((await requests('/cancel/reasons/')).at(-1)?.body).toEqual({ reasons: 'Otros - Ya cociné en casa' })
})
