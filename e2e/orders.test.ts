import { expect, test } from 'vitest'
import { holdAnswer, openPhone, signIn } from './phone'
import { standIn } from './stand_in'

test('an order lives on home and on its page until it is delivered, also through a dead connection', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  let breakConnection = async () => {}
  await page.routeWebSocket(/socket/, (connection) => {
    connection.connectToServer()
    breakConnection = () => connection.close()
  })
  await page.goto('#/home')
  const { placeOrder, moveOrder } = standIn(page)
  const order = await placeOrder({ shop: 'el-muelle', goods: 'Ceviche mixto x2 (Sin cebolla)' })
  await moveOrder(order, 'new')
  // Under the question how the delivery was it would seem to have gone.
  const card = page.getByRole('button', { name: `#${order.order_id}`, includeHidden: true })
  await card.getByText('Confirmando tu orden').waitFor()
  await moveOrder(order)
  await card.getByText('Preparando tu orden').waitFor()

  await card.tap()
  const stage = (name: string) => page.getByRole('heading', { name }).waitFor()
  await page.getByRole('heading', { name: `Orden #${order.order_id}` }).waitFor()
  await stage('Preparando tu orden')
  await page.getByText('Sin cebolla').waitFor()
  await moveOrder(order, 'pickup_arrived')
  await stage('Recogiendo tu orden')

  // The live connection comes back, but what has happened meanwhile is lost to it.
  await breakConnection()
  await moveOrder(order, 'dispatched')
  await stage('Tu orden va en camino')

  await moveOrder(order, 'delivered')
  await stage('Orden entregada')
  await page.getByRole('button', { name: 'Ir al inicio' }).tap()
  await page.getByText('Promociones de hoy').waitFor()
  await card.waitFor({ state: 'detached' })
  expect(await card.count()).toBe(0)
})

test('the shops of home stay under the finger, whether the orders of the last time are still under way or not', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  const { placeOrder, moveOrder } = standIn(page)
  const order = await placeOrder({ shop: 'el-muelle', goods: 'Pipa fría' })
  await moveOrder(order)
  await page.goto('#/home')
  const card = page.getByRole('button', { name: `#${order.order_id}` })
  await card.waitFor()

  const shops = page.getByText('Promociones de hoy')
  const topOfShops = async () => (await shops.boundingBox())!.y
  /** Gives where the shops are before the orders have come. */
  const startAgain = async () => {
    await page.goto('about:blank')
    const deliver = await holdAnswer(page, '**/order/v3/api/orders?*')
    await page.goto('#/home')
    await shops.waitFor()
    const top = await topOfShops()
    // The hand is busy.
    await page.evaluate(() => dispatchEvent(new PointerEvent('pointerdown')))
    await deliver()
    return top
  }
  const top = await startAgain()
  await card.waitFor()
  expect(await topOfShops()).toBe(top)

  await page.goto('about:blank')
  await moveOrder(order, 'delivered')
  expect(await startAgain()).toBe(top)
  expect(await topOfShops()).toBe(top)
  // They take the room once the hand rests.
  await expect.poll(topOfShops).toBeLessThan(top - 100)
})
