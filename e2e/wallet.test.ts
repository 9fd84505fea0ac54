import { expect, test } from 'vitest'
import { openPhone, signIn } from './phone'
import { standIn } from './stand_in'

test('a customer adds a card, renews an expired one, chooses the default and removes what is no longer needed', async () => {
  const page = await openPhone('/#/profile/wallet')
  await signIn(page)
  await page.reload()
  // What can be done with it follows.
  const row = (text: string) => page.getByRole('button', { name: text }).first()
  const act = async (card: string, action: string) => {
    await row(card).tap()
    await page.getByRole('button', { name: action }).tap()
  }
  await row('Cuenta bancaria 04*******3821').waitFor()
  await page.getByText('$3.25').waitFor()

  await page.getByRole('button', { name: 'Agregar método de pago' }).tap()
  await page.getByLabel('Nombre en la tarjeta').fill('Ana Núñez')
  // As phones fill it in, and as it stands on the card.
  const number = page.getByLabel('Número de tarjeta')
  await number.fill('4111-1111-1111-1111')
  expect(await number.inputValue()).toBe('4111  1111  1111  1111')
  // It can be checked to its end also where text is large on a narrow phone.
  await page.setViewportSize({ width: 360, height: 740 })
  await number.evaluate((field) => (field.style.fontSize = '20.8px'))
  expect(await number.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0)
  // A digit in the middle is corrected where it stands.
  await number.evaluate((field: HTMLInputElement) => field.setSelectionRange(7, 7))
  await page.keyboard.press('Backspace')
  await page.keyboard.type('25')
  expect(await number.inputValue()).toBe('4111  2511  1111  1111')
  await page.getByLabel('Vence').fill('09/2048')
  await page.getByLabel('CVV').fill('123')
  await page.getByRole('button', { name: 'Agregar', exact: true }).tap()
  await row('Ana Núñez **** 1111').waitFor()
  await page.getByRole('alert').getByText('Tarjeta agregada').waitFor()
  expect(await page.locator(':focus').textContent()).toBe('Agregar método de pago')
  const [sent] = await standIn(page).requests('POST /customer/payment/v3/api/vault')
  expect(Object.keys(sent!.body as object)).toEqual(['credit_card'])

  // The same once more is there already.
  await page.getByRole('button', { name: 'Agregar método de pago' }).tap()
  await page.getByLabel('Nombre en la tarjeta').fill('Ana Núñez')
  await number.fill('4111251111111111')
  await page.getByLabel('Vence').fill('0948')
  await page.getByLabel('CVV').fill('123')
  await page.getByRole('button', { name: 'Agregar', exact: true }).tap()
  await page.getByRole('button', { name: 'Entendido' }).tap()
  await page.getByRole('button', { name: 'Cerrar' }).tap()

  await act('**** 7740', 'Editar')
  await page.getByText('Ya venció o vence este mes').waitFor()
  await page.getByLabel('Vence').fill('0950')
  await page.getByLabel('CVV').fill('316')
  await page.getByRole('switch').tap()
  await page.getByRole('button', { name: 'Guardar' }).tap()
  await row('Predeterminada · Ana Núñez **** 7740').waitFor()

  // Its row has stayed open.
  await page.getByRole('button', { name: 'Quitar **** 7740' }).tap()
  await page.getByText('Es tu tarjeta predeterminada').waitFor()
  await page.getByRole('button', { name: 'Entendido' }).tap()
  await standIn(page).placeOrder({ shop: 'el-muelle', goods: 'Pipa fría', paid: '2093' })
  await act('**** 2093', 'Quitar')
  await page.getByRole('button', { name: 'Sí' }).tap()
  await page.getByRole('button', { name: 'Entendido' }).tap()
  await act('**** 4815', 'Quitar')
  await page.getByRole('button', { name: 'Sí' }).tap()
  await row('**** 2093').waitFor()
  await expect.poll(() => row('**** 4815').count()).toBe(0)
})

test('a customer links the bank account of their Yappy wallet, but not a second one', async () => {
  const page = await openPhone('/#/profile/wallet')
  await signIn(page, '+50762000000')
  await page.reload()
  await page.getByRole('button', { name: 'Asociar cuenta bancaria' }).tap()
  expect(await page.getByLabel('Nombre del titular').inputValue()).toBe('Carlos De León')
  await page.getByLabel('Número de cuenta').fill('04-7201-352')
  await page.getByText('Corriente').tap()
  const save = page.getByRole('button', { name: 'Continuar' })
  expect(await save.isDisabled()).toBe(true)
  await page.getByLabel('Número de cuenta').fill('04-7201-352-3821')

  // Another phone was faster.
  const account = { account_name: 'Carlos', account_number: '0300000001', account_type: 'Ahorros' }
  const address = '/customer/auth/v3/api/customer-user/bank_account/add'
  const Authorization = `Bearer ${await page.evaluate(() => JSON.parse(localStorage.getItem('secure.token')!))}`
  await page.context().request.patch(address, { headers: { Authorization }, data: account })
  await save.tap()
  await page.getByText('Esa cuenta ya está registrada').waitFor()
  const linked = page.getByRole('button', { name: 'Cuenta bancaria 03*******0001' })
  await linked.tap()
  await page.getByText('Corriente').tap()
  await page.getByRole('button', { name: 'Guardar' }).tap()
  await linked.waitFor()
  expect(await standIn(page).requests('PATCH /customer/auth')).toHaveLength(2)
})
