import { expect, test } from 'vitest'
import { openPhone, signIn } from './phone'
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
  const card = page.getByRole('button', { name: `#${order.order_id}` })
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
