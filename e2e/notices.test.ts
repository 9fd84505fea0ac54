import { expect, test } from 'vitest'
import { hearsBackend, openPhone, signIn } from './phone'
import { standIn } from './stand_in'

test('home tells while nothing can be ordered or the phone is offline, and its tabs can be used meanwhile', async () => {
  const page = await openPhone('#/home')
  const openTab = async (name: string) => {
    await page.getByRole('tab', { name }).tap()
    await page.getByRole('tab', { name, selected: true }).waitFor()
  }
  const lock = page.getByRole('button', { name: 'Volvemos en unos minutos' })
  const isTold = async (enabled: boolean) => {
    await standIn(page).emit('app_lock', { message: { enabled, errorCode: ['application-market'] } })
    return (await lock.count()) > 0
  }
  await expect.poll(() => isTold(true)).toBe(true)
  await openTab('Restaurantes')
  await lock.tap()
  await page.getByRole('dialog', { name: 'Volvemos pronto' }).waitFor()
  await page.goBack()
  await page.getByRole('button', { name: 'Entendido' }).tap()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await expect.poll(() => isTold(false)).toBe(false)

  const offline = page.getByText('No hay conexión a internet')
  await page.context().setOffline(true)
  await offline.waitFor()
  await openTab('Inicio')
  await page.context().setOffline(false)
  await offline.waitFor({ state: 'detached' })
})

test('news of an order take no tap that was meant for what they cover', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  await page.clock.install()
  const isHeard = hearsBackend(page)
  await page.goto('#/home')
  const { placeOrder, moveOrder } = standIn(page)
  const account = (await page.getByRole('button', { name: 'Tu cuenta' }).boundingBox())!
  await isHeard
  const order = await placeOrder({ shop: 'el-muelle', goods: 'Pipa fría' })

  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 10_000))
  await moveOrder(order)
  const news = page.getByRole('alert')
  await expect.poll(async () => (await news.boundingBox())?.y).toBe(0)
  await page.touchscreen.tap(account.x + account.width / 2, account.y + account.height / 2)
  await page.getByRole('heading', { name: 'Tu perfil' }).waitFor()

  await page.clock.runFor(1000)
  await news.getByRole('button').tap()
  await page.getByRole('heading', { name: `Orden #${order.order_id}` }).waitFor()
})
