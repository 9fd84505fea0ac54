import { expect, test } from 'vitest'
import { holdAnswer, openPhone, signIn } from './phone'
import { standIn } from './stand_in'

test('the order history can be narrowed, and an order that ends on its page moves to the earlier ones', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  const { placeOrder, moveOrder } = standIn(page)
  const order = await placeOrder({ shop: 'el-muelle', goods: 'Ceviche mixto x2' })
  await page.goto('#/home')
  await page.getByRole('button', { name: 'Tu cuenta' }).tap()
  await page.getByRole('navigation').getByRole('button', { name: 'Tus órdenes' }).tap()
  const card = page.getByRole('button', { name: `#${order.order_id}` })
  await card.getByText('Confirmando tu orden').waitFor()

  const filters = page.getByRole('button', { name: 'Ajusta tu lista' }).first()
  await filters.tap()
  await page.getByRole('radio', { name: 'Compras' }).tap()
  await page.getByRole('button', { name: 'Aplicar' }).tap()
  // Under the sheet it would not be found anyway.
  await expect.poll(() => page.getByRole('heading', { level: 2 }).allTextContents()).toEqual(['Anteriores'])
  await filters.tap()
  await page.getByRole('button', { name: 'Borrar todo' }).tap()

  await card.tap()
  await page.getByRole('heading', { name: `Orden #${order.order_id}` }).waitFor()
  await moveOrder(order, 'cancelled_by_merchant')
  await page.getByRole('heading', { name: 'Orden cancelada', level: 2 }).waitFor()
  await page.getByRole('button', { name: 'Atrás' }).tap()
  await card.getByText('Orden cancelada').waitFor()
  expect(await page.getByRole('heading', { name: 'En curso' }).count()).toBe(0)
})

test('an account is deleted once its last order has arrived, whoever taps "Cancelar" meanwhile', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  const { placeOrder, moveOrder } = standIn(page)
  const order = await placeOrder()
  await page.goto('#/home')
  await page.getByRole('button', { name: 'Tu cuenta' }).tap()
  const deletion = page.getByRole('button', { name: 'Eliminar mi cuenta' })
  await deletion.tap()
  await page.getByRole('radio', { name: 'Ya no uso la app' }).tap()
  await deletion.last().tap()
  await page.getByText('Tienes una orden en curso').waitFor()
  await page.getByRole('button', { name: 'Ahora no' }).tap()

  await moveOrder(order, 'delivered')
  const release = await holdAnswer(page, '**/delete')
  const stay = (await page.getByRole('button', { name: 'Cancelar' }).boundingBox())!
  await deletion.last().tap()
  await page.locator('[aria-busy="true"]').waitFor()
  // What has been sent can't be called off.
  await page.touchscreen.tap(stay.x + stay.width / 2, stay.y + stay.height / 2)
  await page.goBack()
  await page.waitForTimeout(400) // in which the question would close
  expect(await page.getByText('¿Quieres eliminar tu cuenta?').isVisible()).toBe(true)
  await release()
  await page.getByText('Eliminamos tu cuenta').waitFor()
  expect(new URL(page.url()).hash).toBe('#/home')
})
