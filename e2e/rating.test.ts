import { expect, test } from 'vitest'
import { hearsBackend, openPhone, signIn } from './phone'
import { standIn } from './stand_in'

test('a customer is asked about a delivery wherever they are, and can answer on its page', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  const isHearing = hearsBackend(page)
  await page.goto('/#/home')
  const order = await standIn(page).placeOrder({ shop: 'el-muelle', goods: 'Ceviche mixto', paid: '4815' })
  await page.getByRole('button', { name: 'El Muelle' }).first().waitFor()
  await isHearing
  await standIn(page).moveOrder(order, 'delivered')

  const question = page.getByRole('dialog', { name: 'Califica tu orden' })
  await question.getByText('¿Cómo fue la entrega de').waitFor()
  await question.getByRole('button', { name: 'Cerrar' }).tap()
  await page.evaluate((id) => void (location.hash = `/order/${id}`), order._id)
  await page.reload()
  await page.getByRole('button', { name: 'Califica tu orden' }).tap()

  const courier = question.getByRole('region').first()
  const shop = question.getByRole('region').last()
  const send = question.getByRole('button', { name: 'Enviar' })
  await courier.getByRole('button', { name: 'Genial' }).tap()
  await courier.getByRole('button', { name: 'Fue amable' }).tap()
  const tip = courier.getByLabel('u otro monto')
  await tip.tap()
  await page.keyboard.type('7505')
  expect(await tip.inputValue()).toBe('75.05')
  await page.getByText('La propina puede ser de').waitFor()
  await page.keyboard.press('Backspace')
  expect(await tip.inputValue()).toBe('7.50')
  await shop.getByRole('button', { name: 'Bien' }).tap()
  expect(await send.isDisabled()).toBe(true)
  await shop.getByRole('button', { name: 'El empaque' }).tap()
  await send.tap()
  await question.waitFor({ state: 'detached' })
  const [sent] = await standIn(page).requests('order/merchant/feedback')
  expect(sent!.body).toMatchObject({ fleet: { rating: 5, amount: 7.5 }, merchant: { rating: 4, amount: 7.5 } })
  await expect.poll(() => page.getByRole('button', { name: 'Califica tu orden' }).count()).toBe(0)
})
