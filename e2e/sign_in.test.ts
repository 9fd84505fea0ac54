import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { openPhone } from './phone'
import { standIn } from './stand_in'

const ana = '61234567'

/** Asks for a code with the home header's button. */
async function askForCode(page: Page, phone: string) {
  await page.getByRole('button', { name: 'Tu cuenta' }).tap()
  await page.getByLabel('Escribe tu número').fill(phone)
  await page.getByRole('radio', { name: 'Por SMS' }).tap()
  await page.getByRole('button', { name: 'Continuar' }).tap()
  await page.getByRole('dialog', { name: 'Código de seguridad' }).waitFor()
}

async function enterCode(page: Page, code?: string) {
  await page.getByRole('textbox', { name: 'Código de seguridad' }).fill(code ?? (await standIn(page).code()))
}

test('a guest gets past a wrong code, lands back home, stays signed in, and leaves nothing behind', async () => {
  const page = await openPhone('#/home')
  await askForCode(page, ana)
  const code = await standIn(page).code()
  await enterCode(page, code === '0000' ? '1111' : '0000')
  await page.getByRole('dialog', { name: 'El código no coincide' }).getByRole('button', { name: 'Entendido' }).tap()
  await enterCode(page, code)
  await page.getByRole('dialog').first().waitFor({ state: 'detached' })
  expect(page.url()).toMatch('#/home')

  await standIn(page).expireTokens()
  await page.reload()
  await page.getByRole('button', { name: 'Tu cuenta' }).tap()
  await page.getByRole('heading', { name: 'Ana Núñez' }).waitFor()
  await page.getByRole('button', { name: 'Cerrar sesión' }).tap()
  await page.getByText('Cerraste sesión').waitFor()
  await page.getByRole('button', { name: 'Tu cuenta' }).tap()
  await page.getByRole('dialog', { name: 'Inicia sesión' }).waitFor()
  const kept = await page.evaluate(() => JSON.stringify(localStorage))
  for (const trace of ['Ana', 'ana@', 'zuvi.']) expect(kept).not.toContain(trace)
})

test('offline, a right code and a right address are not called wrong, and go out with one tap', async () => {
  const page = await openPhone('#/home')
  await askForCode(page, '69999999')
  const offline = async (path: string, act: () => Promise<void>) => {
    await page.route(path, (route) => route.abort())
    await act()
    const notice = page.getByRole('dialog', { name: 'No hay conexión' })
    await notice.waitFor()
    await page.unroute(path)
    await notice.getByRole('button', { name: 'Reintentar' }).tap()
  }
  await offline('**/otp/verify', () => enterCode(page))
  const signUp = page.getByRole('dialog', { name: 'Crea tu cuenta' })
  await signUp.getByLabel('Nombre').fill('Eva')
  await signUp.getByLabel('Apellido').fill('Paz')
  await signUp.getByLabel('Correo').fill('eva@correo.example')
  await offline('**/otp/signup', () => signUp.getByRole('button', { name: 'Continuar' }).tap())
  await signUp.waitFor({ state: 'detached' })
  await page.getByRole('button', { name: 'Tu cuenta' }).tap()
  await page.getByRole('heading', { name: 'Eva Paz' }).waitFor()
})

test('a new customer who thinks better of it is back at the number, and signs up the second time', async () => {
  const page = await openPhone('#/home')
  await askForCode(page, '69999999')
  await enterCode(page)
  const signUp = page.getByRole('dialog', { name: 'Crea tu cuenta' })
  await signUp.getByRole('button', { name: 'Cerrar' }).tap()
  const signIn = page.getByRole('dialog', { name: 'Inicia sesión' })
  await signIn.getByRole('button', { name: 'Continuar' }).tap()
  await page.getByRole('dialog', { name: 'Código de seguridad' }).waitFor()
  const message = `Tu código de Zuvi es ${await standIn(page).code()}`
  await page.evaluate((text) => window.device.smsCodes.receive(text), message)

  await signUp.getByLabel('Nombre').fill('Eva')
  await signUp.getByLabel('Apellido').fill('Paz')
  await signUp.getByLabel('Correo').fill('ana@correo.example')
  await signUp.getByRole('button', { name: 'Continuar' }).tap()
  await page.getByRole('button', { name: 'Cancelar' }).tap()
  await signUp.getByLabel('Correo').fill('eva@correo.example')
  await signUp.getByRole('button', { name: 'Continuar' }).tap()
  await signIn.waitFor({ state: 'detached' })
  await page.getByRole('button', { name: 'Tu cuenta' }).tap()
  await page.getByRole('heading', { name: 'Eva Paz' }).waitFor()
})
