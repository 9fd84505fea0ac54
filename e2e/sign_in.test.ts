import type { Locator, Page, Route } from 'playwright-core'
import { expect, test } from 'vitest'
import { AppEndpoints } from '../app/core/constanst/app_endpoints'
import { idOf } from '../backend/random'
import { holdAnswer, openPhone, openWithDelivery, signIn, untilStored } from './phone'
import { standIn } from './stand_in'

const ana = '61234567'

/** Asks for a code with the home header's button. */
async function askForCode(page: Page, phone: string) {
  await page.getByRole('button', { name: 'Tu cuenta' }).tap()
  await sendNumber(page, phone)
  await page.getByRole('dialog', { name: 'Código de seguridad' }).waitFor()
}

async function sendNumber(page: Page, phone: string) {
  await page.getByLabel('Escribe tu número').fill(phone)
  await page.getByRole('radio', { name: 'Por SMS' }).tap()
  await page.getByRole('button', { name: 'Continuar' }).tap()
}

async function enterCode(page: Page, code?: string) {
  await page.getByRole('textbox', { name: 'Código de seguridad' }).fill(code ?? (await standIn(page).code()))
}

test('a guest gets past a wrong code, lands back home, stays signed in, and leaves nothing behind', async () => {
  const page = await openPhone('about:blank')
  // In an app that has begun, it would turn the time back, and taps seem older than what they are meant for.
  await page.clock.install()
  await page.goto('#/home')
  await askForCode(page, ana)
  await page.getByRole('button', { name: 'Reenviar por SMS' }).tap()
  await page.getByRole('heading', { name: 'Te enviamos otro código' }).waitFor()
  const code = await standIn(page).code()
  const wrong = code === '0000' ? '1111' : '0000'
  await enterCode(page, wrong)
  await page.getByRole('dialog', { name: 'El código no es válido' }).getByRole('button', { name: 'Entendido' }).tap()
  // It can be compared with the right one, and makes way for that, also once another could be asked for.
  await page.clock.runFor(61_000)
  await page.getByRole('button', { name: 'Reenviar por SMS' }).waitFor()
  const field = page.getByRole('textbox', { name: 'Código de seguridad' }).and(page.locator(':focus'))
  expect(await field.inputValue()).toBe(wrong)
  await field.tap({ position: { x: 9, y: 9 } })
  await page.keyboard.type(code)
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
    const notice = page.getByRole('dialog', { name: 'No tuvimos respuesta' })
    await notice.waitFor()
    await page.unroute(path)
    await notice.getByRole('button', { name: 'Reintentar' }).tap()
  }
  await offline('**/otp/verify', () => enterCode(page))
  const signUp = page.getByRole('dialog', { name: 'Crea tu cuenta' })
  await signUp.getByLabel('Nombre').fill('Eva')
  await signUp.getByLabel('Apellido').fill('Paz')
  await signUp.getByLabel('Correo').fill('eva@correo.example')
  const signUpButton = signUp.getByRole('button', { name: 'Continuar' })
  await page.setViewportSize({ width: 360, height: 740 })
  const leftOf = async (part: Locator) => (await part.boundingBox())!.x
  const edgeOfForm = await leftOf(signUp.getByLabel('Correo'))
  expect(await leftOf(signUpButton), 'the button stays within the form').toBeGreaterThan(edgeOfForm - 5)
  await offline('**/otp/signup', () => signUpButton.tap())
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
  // All of it can be seen on a low phone, above the bar of the system.
  await page.setViewportSize({ width: 360, height: 740 })
  await page.evaluate(() => window.device.insets.set({ bottom: 16 }))
  const help = (await signIn.getByRole('button', { name: 'Soporte' }).boundingBox())!
  expect(help.y + help.height).toBeLessThanOrEqual(724)
  await signIn.getByRole('button', { name: 'Continuar' }).tap()
  await page.getByRole('dialog', { name: 'Código de seguridad' }).waitFor()
  const message = `Tu código de Zuvi es ${await standIn(page).code()}`
  await page.evaluate((text) => window.device.smsCodes.receive(text), message)

  // Large text on a narrow phone makes no field wider than its form.
  const phone = signUp.getByLabel('Celular')
  await phone.evaluate((field) => (field.style.fontSize = '21px'))
  const { x, width } = (await phone.locator('..').boundingBox())!
  expect(x + width).toBe(360 - x)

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

test('a code is for the number that its sheet names, and for nobody who has closed the sheet', async () => {
  const page = await openPhone('#/home')
  const account = page.getByRole('button', { name: 'Tu cuenta' })
  const codeSheet = page.getByRole('dialog', { name: 'Código de seguridad' })
  await account.tap()
  let release = await holdAnswer(page, '**/otp/login')
  await sendNumber(page, ana)
  const { x, y } = (await page.getByLabel('Escribe tu número').boundingBox())!
  await page.touchscreen.tap(x + 80, y + 10)
  await page.keyboard.type('8')
  await release()
  await codeSheet.getByText(`+507${ana}`, { exact: true }).waitFor()

  await codeSheet.getByRole('button', { name: 'Cerrar' }).tap()
  release = await holdAnswer(page, '**/otp/login')
  await page.getByRole('button', { name: 'Continuar' }).tap()
  await page.getByRole('button', { name: 'Cerrar' }).tap()
  await account.tap()
  await page.getByRole('dialog', { name: 'Inicia sesión' }).waitFor()
  await release()
  expect(await codeSheet.count()).toBe(0)

  release = await holdAnswer(page, '**/otp/login')
  await sendNumber(page, ana)
  const courier = `${AppEndpoints.deeplinkBaseUrl}/stepper-whatever`
  await page.evaluate((link) => window.device.links.receive(link), courier)
  await page.getByRole('heading', { name: 'Arma tu ruta', exact: true }).waitFor()
  await release()
  expect(await codeSheet.count()).toBe(0)
})

test('who begins to sign in elsewhere does not find a sign-up below that has lost its number', async () => {
  const page = await openPhone('#/home')
  await askForCode(page, '69999999')
  await enterCode(page)
  const signUp = page.getByRole('dialog', { name: 'Crea tu cuenta' })
  await signUp.waitFor()
  const order = `${AppEndpoints.deeplinkBaseUrl}/yappy/success/${idOf('an order')}`
  await page.evaluate((link) => window.device.links.receive(link), order)
  await page.getByText('Inicia sesión para ver tu orden').waitFor()
  await page.getByRole('button', { name: 'Iniciar sesión' }).tap()
  const signIn = page.getByRole('dialog', { name: 'Inicia sesión' })
  await signIn.getByRole('button', { name: 'Cerrar' }).tap()
  await signIn.waitFor({ state: 'detached' })
  await page.goBack()
  await page.getByText('Promociones de hoy').waitFor()
  expect(await page.getByRole('dialog').count()).toBe(0)
})

test('an account whose confirmation got lost is there, and a new code signs in', async () => {
  const page = await openPhone('#/home')
  await askForCode(page, '69999999')
  await enterCode(page)
  const signUp = page.getByRole('dialog', { name: 'Crea tu cuenta' })
  await signUp.getByLabel('Nombre').fill('Eva')
  await signUp.getByLabel('Apellido').fill('Paz')
  await signUp.getByLabel('Correo').fill('eva@correo.example')
  const lose = async (route: Route) => {
    await route.fetch()
    await route.abort()
  }
  await page.route('**/otp/signup', lose, { times: 1 })
  await signUp.getByRole('button', { name: 'Continuar' }).tap()
  await page.getByRole('button', { name: 'Reintentar' }).tap()
  await page.getByRole('button', { name: 'Pedir otro código' }).tap()
  await page.getByRole('dialog', { name: 'Inicia sesión' }).getByRole('button', { name: 'Continuar' }).tap()
  await page.getByRole('dialog', { name: 'Código de seguridad' }).waitFor()
  await enterCode(page)
  await page.getByRole('dialog').first().waitFor({ state: 'detached' })
  await page.getByRole('button', { name: 'Tu cuenta' }).tap()
  await page.getByRole('heading', { name: 'Eva Paz' }).waitFor()
})

/** A customer whose session can't be renewed once it has run out looks at a burger. */
async function openDish(): Promise<Page> {
  const page = await openPhone('about:blank')
  await signIn(page, '+50763000000')
  await page.goto('#/home')
  await page.getByText('Promociones de hoy').waitFor()
  const shop = idOf('brand burger-del-barrio')
  const link = `/corporate/${shop}/${idOf(`product ${shop} Doble del barrio`)}/merchants`
  await page.evaluate((url) => window.device.links.receive(url), AppEndpoints.deeplinkBaseUrl + link)
  return page
}

/** They have put it into the cart. */
async function openWithCart(): Promise<Page> {
  const page = await openDish()
  await page.getByRole('radio', { name: 'Patacones' }).tap()
  await page.getByRole('checkbox', { name: 'De la casa' }).tap()
  await page.getByRole('button', { name: 'Agregar al carrito' }).tap()
  await page.getByRole('button', { name: 'Carrito (1)' }).waitFor()
  return page
}

test('whose session ends over a dish signs in there and goes on, and nobody else does', async () => {
  const page = await openDish()
  const side = page.getByRole('radio', { name: 'Patacones' })
  await side.tap()
  await standIn(page).expireTokens()
  await resume(page)
  const notice = page.getByRole('dialog', { name: 'Tu sesión terminó' })
  await notice.getByRole('button', { name: 'Iniciar sesión' }).tap()
  await sendNumber(page, '63000000')
  await page.getByRole('dialog', { name: 'Código de seguridad' }).waitFor()
  await enterCode(page)
  await page.getByRole('dialog').first().waitFor({ state: 'detached' })
  expect(await side.isChecked()).toBe(true)

  // Somebody else finds nothing of it, also if it ends as the app starts.
  await page.getByRole('checkbox', { name: 'De la casa' }).tap()
  await page.getByRole('button', { name: 'Agregar al carrito' }).tap()
  await page.getByRole('button', { name: 'Carrito (1)' }).waitFor()
  await standIn(page).expireTokens()
  await untilStored(page)
  await page.close()
  const restarted = await page.context().newPage()
  await restarted.addInitScript(() => localStorage.setItem('preferences.isFirstTime', 'false'))
  await restarted.goto('')
  await restarted.getByRole('button', { name: 'Ahora no' }).tap()
  const cart = restarted.getByRole('button', { name: 'Carrito (1)' })
  await cart.waitFor()
  await askForCode(restarted, ana)
  await enterCode(restarted)
  // Under the sheets it would not be found anyway.
  await restarted.getByRole('dialog').first().waitFor({ state: 'detached' })
  await cart.waitFor({ state: 'detached' })
})

test('nobody else finds it either if the app is closed the moment they have signed in', async () => {
  const page = await openWithCart()
  await standIn(page).expireTokens()
  await resume(page)
  await page.getByRole('dialog', { name: 'Tu sesión terminó' }).waitFor()
  await untilStored(page)
  await page.close()
  const restarted = await page.context().newPage()
  await signIn(restarted)
  await restarted.goto('#/home')
  await restarted.getByRole('button', { name: 'Tu cuenta' }).waitFor()
  await untilStored(restarted)
  await restarted.waitForTimeout(500) // in which the stored cart would come into sight
  expect(await restarted.getByRole('button', { name: 'Carrito (1)' }).count()).toBe(0)
})

test('what was entered of an address when the session ended waits for its customer, and for nobody else', async () => {
  const page = await openWithCart()
  await page.getByRole('button', { name: 'Carrito (1)' }).tap()
  await page.getByRole('button', { name: 'Continuar' }).tap()
  await page.getByRole('button', { name: 'Para llegar sin vueltas' }).tap()
  const door = page.getByRole('textbox', { name: 'Edificio, apartamento o casa' })
  await door.fill('Apto. 7')
  await comeBackAs(page, '63000000')
  expect(await door.inputValue()).toBe('Apto. 7')

  // It goes also from under what a link has opened before somebody else is let in.
  const release = await holdAnswer(page, '**/otp/verify')
  const isChecked = page.waitForRequest('**/otp/verify')
  const isCovered = comeBackAs(page, ana)
  await isChecked
  const courier = `${AppEndpoints.deeplinkBaseUrl}/stepper-whatever`
  await page.evaluate((link) => window.device.links.receive(link), courier)
  await isCovered
  await release()
  await page.getByLabel('Edificio, apartamento o casa').waitFor({ state: 'detached' })
})

test('an address that is being added to the list is still there, too, over the page that was open before', async () => {
  const page = await openPhone('about:blank')
  await signIn(page, '+50763000000')
  await page.goto('#/home')
  await page.getByRole('button', { name: 'Tu cuenta' }).tap()
  await page.getByRole('button', { name: 'Tus direcciones' }).tap()
  await page.getByRole('button', { name: 'Agregar una dirección' }).tap()
  await page.getByRole('button', { name: 'Elegir en el mapa' }).tap()
  await page.getByRole('button', { name: 'Confirmar' }).tap()
  const door = page.getByRole('textbox', { name: 'Edificio, apartamento o casa' })
  await door.fill('Apto. 7')
  await comeBackAs(page, '63000000')
  expect(await door.inputValue()).toBe('Apto. 7')
  await page.goBack()
  await page.getByText('Promociones de hoy').waitFor()
})

test('who comes back for an order after their session has ended reads so first, signs in, and sees the order', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  const order = await standIn(page).placeOrder({ paid: 'yappy' })
  await standIn(page).expireTokens()
  await standIn(page).answer('POST /customer/auth/v3/api/user/token', { status: 401 })
  await page.addInitScript(() => localStorage.setItem('preferences.isFirstTime', 'false'))
  await page.goto(`/?path=/yappy/success/${order._id}`)
  const notice = page.getByRole('dialog', { name: 'Tu sesión terminó' })
  await page.getByText('Inicia sesión para ver tu orden').waitFor()
  await notice.getByRole('button', { name: 'Iniciar sesión' }).tap()
  await sendNumber(page, ana)
  await page.getByRole('dialog', { name: 'Código de seguridad' }).waitFor()
  await enterCode(page)
  await page.getByRole('heading', { name: 'Esperando tu pago' }).waitFor()
})

test('who looks for their orders after their session has ended is asked to sign in, and sees them then', async () => {
  const page = await openPhone('#/profile/order_history')
  await page.getByText('Inicia sesión para ver tus órdenes').waitFor()
  await page.getByRole('button', { name: 'Iniciar sesión' }).tap()
  await sendNumber(page, ana)
  await page.getByRole('dialog', { name: 'Código de seguridad' }).waitFor()
  await enterCode(page)
  await page.getByRole('heading', { name: 'Anteriores' }).waitFor()
})

test('how a delivery was can still be sent when the session has ended over the answer', async () => {
  const { page, order, question } = await openWithDelivery()
  // The page of the order is empty once the session has ended.
  const link = `${AppEndpoints.deeplinkBaseUrl}/yappy/success/${order._id}`
  await page.evaluate((link) => window.device.links.receive(link), link)
  for (const [party, reason] of ['Avisar al llegar', 'El empaque'].entries()) {
    const asked = question.getByRole('region').nth(party)
    await asked.getByRole('button', { name: 'Bien' }).tap()
    await asked.getByRole('button', { name: reason }).tap()
  }
  await standIn(page).answer('POST /customer/auth/v3/api/user/token', { status: 401 })
  await standIn(page).expireTokens()
  const send = question.getByRole('button', { name: 'Enviar' })
  await send.tap()
  await page.getByRole('dialog', { name: 'Tu sesión terminó' }).getByRole('button', { name: 'Ahora no' }).tap()
  await send.tap()
  await sendNumber(page, ana)
  await page.getByRole('dialog', { name: 'Código de seguridad' }).waitFor()
  await enterCode(page)
  await send.tap()
  await question.waitFor({ state: 'detached' })
  expect((await standIn(page).requests('order/merchant/feedback')).at(-1)!.body).toMatchObject({
    merchant: { rating: 4 },
  })
})

/** The session ends, and somebody signs in right away. */
async function comeBackAs(page: Page, phone: string) {
  await standIn(page).expireTokens()
  await resume(page)
  await page.getByRole('dialog', { name: 'Tu sesión terminó' }).getByRole('button', { name: 'Iniciar sesión' }).tap()
  await sendNumber(page, phone)
  await page.getByRole('dialog', { name: 'Código de seguridad' }).waitFor()
  await enterCode(page)
  await page.getByRole('dialog').first().waitFor({ state: 'detached' })
}

async function resume(page: Page) {
  await page.evaluate(() => {
    window.device.lifecycle.set('hidden')
    window.device.lifecycle.set('resumed')
  })
}
