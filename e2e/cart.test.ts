import type { Locator, Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { AppEndpoints } from '../app/core/constanst/app_endpoints'
import { idOf } from '../backend/random'
import { openPhone, staysAboveKeyboard, untilStored } from './phone'

const radio = (page: Page, name: string) => page.getByRole('radio', { name })
const checkbox = (page: Page, name: string) => page.getByRole('checkbox', { name })
const add = (page: Page) => page.getByRole('button', { name: 'Agregar al carrito' })

async function openHome() {
  const page = await openPhone('#/home')
  await page.getByText('Promociones de hoy').waitFor()
  return page
}

const follow = (page: Page, path: string) =>
  page.evaluate((link) => window.device.links.receive(link), AppEndpoints.deeplinkBaseUrl + path)

/** Follows a link to something that one shop sells. */
async function openItem(page: Page, brand: string, name: string) {
  const corporate = idOf(`brand ${brand}`)
  await follow(page, `/corporate/${corporate}/${idOf(`product ${corporate} ${name}`)}/merchants`)
  await page.getByRole('heading', { name }).waitFor()
}

/** Starts the app anew, once what has changed is in the database. */
async function openCart(page: Page, summary: string) {
  await page.goto('#/home')
  await untilStored(page)
  await page.reload()
  await page.getByRole('button', { name: summary }).tap()
  await page.getByRole('heading', { name: 'Tu carrito' }).waitFor()
}

/** Rests on something until the browser takes it for a long press. */
async function holdFinger(page: Page, target: Locator) {
  await target.scrollIntoViewIfNeeded()
  const { x, y } = (await target.boundingBox())!
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setEmitTouchEventsForMouse', { enabled: true, configuration: 'mobile' })
  // These are never answered.
  const send = (type: 'mousePressed' | 'mouseReleased') =>
    void session
      .send('Input.dispatchMouseEvent', { type, x: x + 9, y: y + 9, button: 'left', clickCount: 1 })
      .catch(() => {})
  const isHeld = page.waitForFunction(() => new Promise((resolve) => addEventListener('contextmenu', resolve)))
  send('mousePressed')
  await isHeld
  // The keyboard closes, for example.
  await target.evaluate((button) => (button.style.translate = '0 -70px'))
  send('mouseReleased')
}

test('options are chosen within their limits, at an exact price; the line outlives a restart, is edited, and goes', async () => {
  const page = await openHome()
  await openItem(page, 'burger-del-barrio', 'Doble del barrio')
  await add(page).tap()
  await page.getByText('Te falta elegir una opción obligatoria').waitFor()
  await page.getByRole('radiogroup', { name: 'Elige tu acompañante' }).and(page.locator(':focus')).waitFor()

  await radio(page, 'Papas fritas').tap()
  await radio(page, 'Patacones').tap()
  expect(await radio(page, 'Papas fritas').isChecked()).toBe(false)
  for (const name of ['De la casa', 'Rosada', 'Ajo y culantro']) await checkbox(page, name).tap()
  await page.getByText('Ya elegiste el máximo de opciones').waitFor()
  expect(await checkbox(page, 'Ajo y culantro').isChecked()).toBe(false)
  await holdFinger(page, page.getByRole('button', { name: 'Agregar una unidad' }))
  const note = page.getByPlaceholder('sin cebolla')
  await note.fill('Bien cocida')
  await staysAboveKeyboard(note)
  // 2 × (7.15 + 0.50 + 0.25)
  await expect.poll(() => add(page).textContent()).toMatch(/\$\s15\.80$/)
  await add(page).tap()
  await page.getByRole('button', { name: /Doble del barrio .* 2x/ }).waitFor()

  await openCart(page, 'Carrito (1) - $15.80')
  await page.getByText('Bien cocida').tap()
  await page.getByRole('button', { name: 'Quitar una unidad' }).tap()
  await holdFinger(page, checkbox(page, 'Rosada'))
  await expect.poll(() => checkbox(page, 'Rosada').isChecked()).toBe(false)
  await add(page).tap()
  await page.getByText('Producto actualizado').waitFor()

  await openCart(page, 'Carrito (1) - $7.65')
  await page.getByRole('button', { name: 'Quitar Doble del barrio' }).tap()
  await page.getByRole('dialog').getByRole('button', { name: 'Sí' }).tap()
  await page.getByText('Promociones de hoy').waitFor()
  expect(await page.getByRole('button', { name: 'Carrito (' }).count()).toBe(0)
})

test("another shop's item asks before it replaces the cart", async () => {
  const page = await openHome()
  await openItem(page, 'burger-del-barrio', 'Limonada con hierbabuena')
  await radio(page, 'Regular').tap()
  await add(page).tap()
  await add(page).waitFor({ state: 'detached' })

  await follow(page, `/merchant/detail/${idOf('shop la-patrona 0')}`)
  await page.getByRole('heading', { name: 'La Patrona' }).waitFor()
  // A look at what lies in the cart leads back here.
  await page.getByRole('button', { name: 'Burger del Barrio Carrito (1)' }).tap()
  await page.getByRole('button', { name: /^Limonada con hierbabuena/ }).tap()
  await radio(page, 'Regular').waitFor()
  await page.getByRole('button', { name: 'Atrás' }).tap()
  await page.getByRole('heading', { name: 'Tu carrito' }).waitFor()
  await page.getByRole('button', { name: 'Atrás' }).tap()
  await page.getByRole('heading', { name: 'La Patrona' }).waitFor()
  await page.getByRole('button', { name: /^Papas cargadas/ }).tap()
  await checkbox(page, 'De la casa').tap()
  const question = page.getByRole('dialog', { name: 'Ya tienes un carrito' })
  await add(page).tap()
  await question.getByText('Burger del Barrio').waitFor()
  await question.getByRole('button', { name: 'Dejarlo como está' }).tap()
  await add(page).tap()
  await question.getByRole('button', { name: 'Vaciar el carrito' }).tap()
  await page.getByRole('button', { name: 'La Patrona Carrito (1)' }).tap()
  await page.getByRole('button', { name: 'Quitar Papas cargadas' }).waitFor()
  expect(await page.getByRole('button', { name: 'Quitar Limonada' }).count()).toBe(0)
})
