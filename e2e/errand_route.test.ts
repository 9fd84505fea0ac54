import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { openPhone, signIn } from './phone'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const instructions = (page: Page) => page.getByPlaceholder('Por ejemplo: pregunta').last()

async function complete(page: Page, text: string) {
  await instructions(page).fill(text)
  await button(page, 'Continuar').tap()
}

test('a route of four stops, each found in another way, keeps what belongs to each', async () => {
  const page = await openPhone('about:blank')
  await signIn(page)
  await page.goto('#/home')
  await button(page, 'Lo que quieras').tap()

  // Under the pin, where the app delivers
  await button(page, 'Fijar punto').tap()
  await complete(page, 'Recoge las llaves')
  // By its name
  await button(page, 'Busca un punto B').tap()
  await page.getByRole('search').getByRole('textbox').fill('catedral')
  await button(page, /^Catedral/).tap()
  await complete(page, 'Deja el sobre')
  // Where the customer has been before
  await button(page, 'Agregar punto').tap()
  await button(page, 'Busca un punto C').tap()
  await button(page, /^Parque/).tap()
  await complete(page, 'Compra flores')
  // Among the saved addresses, whose instructions come along
  await button(page, 'Agregar punto').tap()
  await button(page, 'Busca un punto D').tap()
  await button(page, /^Casa/).tap()
  await expect.poll(() => instructions(page).inputValue()).toContain('el timbre no funciona')
  await button(page, 'Continuar').tap()

  // In the best order, the letters follow the way; the route itself stays as it was built.
  await button(page, 'Confirmar puntos').tap()
  await page.getByText('Km').waitFor()
  await page.getByRole('switch', { name: 'Optimizar ruta' }).tap()
  const pins = button(page, /^Punto [A-D]:/)
  const order = () => pins.getByRole('img').evaluateAll((all: HTMLImageElement[]) => all.map(({ alt }) => alt))
  const inOrder = ['A: Calle 50', 'B: PH Bahía Azul', 'C: Catedral Metropolitana', 'D: Parque Recreativo Omar']
  await expect.poll(order).toEqual(expect.arrayContaining(inOrder.map((stop) => expect.stringContaining(stop))))

  await button(page, /^Punto D/).tap()
  await button(page, /^Parque/).tap()
  await complete(page, 'Compra rosas')

  const rows = page.getByRole('textbox')
  await button(page, 'Confirmar puntos').waitFor()
  const stops = ['Calle 50', 'Catedral Metropolitana', 'Parque Recreativo Omar', 'PH Bahía Azul']
  expect(await rows.evaluateAll((all: HTMLInputElement[]) => all.map((row) => row.placeholder.split(',')[0]))).toEqual(
    stops,
  )
  const written = ['Recoge las llaves', 'Deja el sobre', 'Compra rosas', 'Llama al llegar, el timbre no funciona.']
  for (const [index, text] of written.entries()) {
    await button(page, 'Editar').nth(index).tap()
    await expect.poll(() => instructions(page).inputValue()).toBe(text)
    await page.goBack()
    await button(page, 'Confirmar puntos').waitFor()
  }
})
