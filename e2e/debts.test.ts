import { expect, test } from 'vitest'
import { AppEndpoints } from '../app/core/constanst/app_endpoints'
import { idOf } from '../backend/random'
import { openPhone, signIn } from './phone'

test('a customer who owes pays for one order, what was left from before and the rest, and is back in the wallet', async () => {
  const page = await openPhone('/#/profile/wallet')
  await signIn(page, '+50764000000')
  await page.reload()
  const tap = (name: string) => page.getByRole('button', { name, exact: true }).tap()
  const payWith = async (card: string) => {
    await page.getByRole('radio', { name: card }).tap()
    await tap('Pagar')
  }
  await page.getByRole('button', { name: 'Tienes pagos pendientes' }).tap()
  await page.getByText('$ 34.13').waitFor()

  await page.getByRole('button', { name: 'Súper Canasta' }).tap()
  await page.getByText('Quedan $ 4.15 por pagar').waitFor()
  await tap('Usar otra tarjeta')
  await payWith('**** 0051')
  await page.getByText('Tu tarjeta no tiene saldo suficiente').or(page.getByText('No hay fondos suficientes')).waitFor()
  await payWith('**** 3306')
  await page.getByText('Recibimos tu pago de $ 4.15').waitFor()
  await tap('Continuar')
  await expect.poll(() => page.getByText('Quedan $ 4.15 por pagar').count()).toBe(0)
  await page.getByRole('button', { name: 'Atrás' }).tap()

  await page.getByText('$ 29.98').waitFor()
  await tap('Pagar Saldo anterior')
  await page.getByText('Cobraremos $ 6.50').waitFor()
  await tap('Pagar')
  await page.getByText('Recibimos tu pago de $ 6.50').waitFor()
  await tap('Continuar')
  await page.getByText('$ 23.48').waitFor()

  await tap('Usar otra tarjeta')
  await payWith('**** 0002')
  await page.getByText('Recibimos $ 5.50 y quedan $ 17.98 por pagar').waitFor()
  await tap('Continuar')
  await tap('Usar otra tarjeta')
  await payWith('**** 3306')
  await tap('Continuar')
  await page.getByRole('heading', { name: 'Tu billetera' }).waitFor()
  await expect.poll(() => page.getByText('pendiente').count()).toBe(0)
})

test('a customer who owes pays on the way through the checkout, and is back there', async () => {
  const page = await openPhone('/#/home')
  await signIn(page, '+50764000000')
  await page.reload()
  await page.getByText('Promociones de hoy').waitFor()
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).tap()
  const shop = idOf('brand burger-del-barrio')
  const link = `/corporate/${shop}/${idOf(`product ${shop} Doble del barrio`)}/merchants`
  await page.evaluate((url) => window.device.links.receive(url), AppEndpoints.deeplinkBaseUrl + link)
  await page.getByRole('radio', { name: 'Patacones' }).tap()
  await page.getByRole('checkbox', { name: 'De la casa' }).tap()
  await tap('Agregar al carrito')
  await tap(/Carrito \(1\)/)
  await tap('Continuar')

  await tap('Tienes pagos pendientes')
  await page.getByText('$ 34.13').waitFor()
  await page.getByRole('button', { name: 'Pagar', exact: true }).last().tap()
  await page.getByRole('dialog').getByRole('button', { name: 'Pagar' }).tap()
  await tap('Continuar')
  await page.getByRole('heading', { name: 'Finaliza tu orden' }).waitFor()
  await expect.poll(() => page.getByText('pendientes').count()).toBe(0)
})

test('a customer reads on home that they owe something, pays it all, and is back there', async () => {
  const page = await openPhone('/#/home')
  await signIn(page, '+50764000000')
  await page.reload()
  const banner = page.getByRole('button', { name: 'Tienes pagos pendientes' })
  await banner.tap()
  await page.getByText('$ 34.13').waitFor()
  await page.getByRole('button', { name: 'Usar otra tarjeta' }).tap()
  await page.getByRole('radio', { name: '**** 3306' }).tap()
  await page.getByRole('button', { name: 'Pagar', exact: true }).tap()
  await page.getByRole('button', { name: 'Continuar' }).tap()
  await page.getByRole('tab', { name: 'Inicio', selected: true }).waitFor()
  await banner.waitFor({ state: 'detached' })
})
